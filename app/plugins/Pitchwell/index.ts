export { PitchwellRoomView } from './PitchwellRoomView';
