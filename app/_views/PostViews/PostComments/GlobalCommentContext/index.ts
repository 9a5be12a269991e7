export { useGlobalCommentContext } from './useGlobalCommentContext';
