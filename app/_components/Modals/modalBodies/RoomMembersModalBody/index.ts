export { RoomMembersModalBody, RoomMembersModalBody as default } from './RoomMembersModalBody';
