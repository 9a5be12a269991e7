export { ChangeLockedRoomModalBody, ChangeLockedRoomModalBody as default } from './ChangeLockedRoomModalBody';
