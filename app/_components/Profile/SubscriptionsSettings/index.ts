export { SubscriptionsSettings } from './SubscriptionsSettings';
