export { useApprovePost } from './mutations/useApprovePost';
export { useArchivePost } from './mutations/useArchivePost';
export { useBookmarkPost } from './mutations/useBookmarkPost';
export { useClonePost } from './mutations/useClonePost';
export { useCreatePostCommentDraft } from './mutations/useCreatePostCommentDraft';
export { useCreatePostDraft } from './mutations/useCreatePostDraft';
export { useCreatePrivatePostDraft } from './mutations/useCreatePrivatePostDraft';
export { useDeletePost } from './mutations/useDeletePost';
export { useDeletePostComment } from './mutations/useDeletePostComment';
export { useFeaturePost } from './mutations/useFeaturePost';
export { usePublishPost } from './mutations/usePublishPost';
export { usePublishPostComment } from './mutations/usePublishPostComment';
export { usePublishPrivatePost } from './mutations/usePublishPrivatePost';
export { useSavePostCommentDraft } from './mutations/useSavePostCommentDraft';
export { useUnArchivePost } from './mutations/useUnArchivePost';
export { useUnBookmarkPost } from './mutations/useUnBookmarkPost';
export { useUnFeaturePost } from './mutations/useUnFeaturePost';
export { useUpdatePostDraft } from './mutations/useUpdatePostDraft';
export { useUpdatePrivatePostDraft } from './mutations/useUpdatePrivatePostDraft';
export { useUploadFileWithProgress } from './mutations/useUploadFileWithProgress';
export { PostListType, useLazyPost, usePost, usePostComments, usePostList } from './query';
export {
  useAllPostsReadRoomSubscriptions,
  useAttachmentDoneProcessingSubscription,
  usePostCommentPublishedSubscription,
  usePostPublishedInHomefeedSubscription,
  usePostPublishedInRoomSubscription,
  usePostPublishedSubscription,
} from './subscriptions';
