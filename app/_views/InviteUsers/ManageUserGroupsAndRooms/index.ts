export { ManageUserGroupsAndRooms } from './ManageUserGroupsAndRooms';
