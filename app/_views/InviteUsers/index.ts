export { InviteUsers as default } from './InviteUsers';
