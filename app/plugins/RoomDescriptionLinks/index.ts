export { RoomDescriptionLinks } from './RoomDescriptionLinks';
