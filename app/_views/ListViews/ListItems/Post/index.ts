export { PostItem } from './PostItem';
