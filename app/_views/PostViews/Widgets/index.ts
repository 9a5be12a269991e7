export { LikesWidget } from './LikesWidget';
export { ViewsWidget } from './ViewsWidget';
