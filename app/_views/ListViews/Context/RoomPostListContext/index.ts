export { useRoomPostListContext } from './RoomPostListContext';
export { RoomPostListContextProvider } from './RoomPostListContextProvider';
