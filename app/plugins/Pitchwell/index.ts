export { PitchwellPostView } from './PitchwellPostView';
export { PitchwellRoomView } from './PitchwellRoomView';
export { usePitchwellPlugin } from './usePitchwellPlugin';
