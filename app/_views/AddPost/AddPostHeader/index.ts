export { AddPostHeader } from './AddPostHeader';
