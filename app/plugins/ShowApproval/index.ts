export { ShowApproval } from './ShowApproval';
