export { ManageInviteUsers } from './ManageInviteUsers';
