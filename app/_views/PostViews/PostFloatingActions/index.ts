export { PostFloatingActions } from './PostFloatingActions';
