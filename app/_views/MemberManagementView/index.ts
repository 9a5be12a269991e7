export { MemberManagementView as default } from './MemberManagementView';
