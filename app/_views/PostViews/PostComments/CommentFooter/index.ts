export { CommentFooter } from './CommentFooter';
