export { useAppAnalytics } from './query/useAppAnalytics';
