export { PostHeader } from './PostHeader';
