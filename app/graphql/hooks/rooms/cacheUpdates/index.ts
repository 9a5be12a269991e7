export { removeRoom } from './removeRoom';
