export { NoItemsInList } from './NoItemsInList';
