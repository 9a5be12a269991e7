export { PostItem } from './Post';
export { RoomItem } from './Room';
export { UserItem } from './User';
