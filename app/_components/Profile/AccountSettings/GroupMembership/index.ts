export { GroupMembership } from './GroupMembership';
