export { CommentMoreButton } from './CommentMoreButton';
