export { HomePostList } from './HomePostList';
export { RoomPostList } from './RoomPostList';
