export { useAnalyticsContext } from './AnalyticsContext';
export { withAnalyticsContext } from './withAnalyticsContext';
