export { EngagementAnalyticsView as default } from './EngagementAnalyticsView';
