export { PostShareButton } from './PostShareButton';
