export { Link } from './Link';
export { Room } from './Room';
