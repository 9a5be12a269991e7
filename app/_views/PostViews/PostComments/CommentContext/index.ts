export { ModeTypes, useCommentContext, useOwnComment } from 'app/_components/Post/CommentContext';
export { CommentContextProvider } from './CommentContextProvider';
