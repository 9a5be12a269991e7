export { UserItem } from './UserItem';
