export { RoomInfo } from './RoomInfo';
