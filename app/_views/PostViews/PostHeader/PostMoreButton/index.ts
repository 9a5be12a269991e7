export { PostMoreButton } from './PostMoreButton';
