export { useLazyPost } from './useLazyPost';
export { usePost } from './usePost';
export { usePostComments } from './usePostComments';
export { PostListType, usePostList } from './usePostList';
