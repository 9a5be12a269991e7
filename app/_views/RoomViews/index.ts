export { RoomViews as default } from './RoomViews';
