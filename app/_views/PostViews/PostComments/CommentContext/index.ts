export { CommentContextProvider } from './CommentContextProvider';
export { ModeTypes } from './ModeTypes';
export { useCommentContext, useOwnComment } from './useCommentContext';
