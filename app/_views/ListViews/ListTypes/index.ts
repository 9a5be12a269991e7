export { HomeList } from './HomeList';
export { Notifications } from './NotificationList/Notifications';
export { PostList } from './PostList';
