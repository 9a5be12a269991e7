export { HomeList } from './HomeList';
export { Notifications } from './NotificationList/Notifications';
export { PostList } from './PostList';
export { RoomInfo } from './RoomInfo';
export { RoomList } from './RoomList';
export { SharedRoomList } from './SharedRoomList';
export { UserList } from './UserList';
