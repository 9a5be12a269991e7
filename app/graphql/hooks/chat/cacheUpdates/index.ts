export { addNewMessage } from './addNewMessage';
