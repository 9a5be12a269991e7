export { useAdminCheckInUser } from './mutations/useAdminCheckInUser';
export { useAdminSetViewerInput } from './mutations/useAdminSetViewerInput';
export { useApprovePost } from './mutations/useApprovePost';
export { useArchivePost } from './mutations/useArchivePost';
export { useBookmarkPost } from './mutations/useBookmarkPost';
export { useClonePost } from './mutations/useClonePost';
export { useCreatePostCommentDraft } from './mutations/useCreatePostCommentDraft';
export { useCreatePostDraft } from './mutations/useCreatePostDraft';
export { useCreatePrivatePostDraft } from './mutations/useCreatePrivatePostDraft';
export { useDeletePost } from './mutations/useDeletePost';
export { useDeletePostComment } from './mutations/useDeletePostComment';
export { useDisableComments } from './mutations/useDisableComments';
export { useEnableComments } from './mutations/useEnableComments';
export { useFeaturePost } from './mutations/useFeaturePost';
export { useLikeComment } from './mutations/useLikeComment';
export { useLikePost } from './mutations/useLikePost';
export { usePublishPost } from './mutations/usePublishPost';
export { usePublishPostComment } from './mutations/usePublishPostComment';
export { usePublishPostFormField } from './mutations/usePublishPostFormField';
export { usePublishPrivatePost } from './mutations/usePublishPrivatePost';
export { useSavePostCommentDraft } from './mutations/useSavePostCommentDraft';
export { useSendPostViewsReport } from './mutations/useSendPostViewsReport';
export { useSendViewerInputReport } from './mutations/useSendViewerInputReport';
export { useSetViewerInput } from './mutations/useSetViewerInput';
export { useSubscribeToPost } from './mutations/useSubscribeToPost';
export { useUnArchivePost } from './mutations/useUnArchivePost';
export { useUnBookmarkPost } from './mutations/useUnBookmarkPost';
export { useUnFeaturePost } from './mutations/useUnFeaturePost';
export { useUnlikeComment } from './mutations/useUnlikeComment';
export { useUnlikePost } from './mutations/useUnlikePost';
export { useUnsubscribeFromPost } from './mutations/useUnsubscribeFromPost';
export { useUpdatePostDraft } from './mutations/useUpdatePostDraft';
export { useUpdatePrivatePostDraft } from './mutations/useUpdatePrivatePostDraft';
export { useUploadFileWithProgress } from './mutations/useUploadFileWithProgress';
export {
  PostListType,
  useCommentLikes,
  useCommentViewsAndUnreads,
  useCommentViewsCount,
  useLazyPost,
  useMultiAppWhoViewed,
  usePost,
  usePostComments,
  usePostLikes,
  usePostList,
  usePostViewerInputStats,
  usePostViewsAndUnreads,
  usePostViewsCount,
} from './query';
export {
  useAllPostsReadRoomSubscriptions,
  useAttachmentDoneProcessingSubscription,
  usePostCommentPublishedSubscription,
  usePostPublishedInHomefeedSubscription,
  usePostPublishedInRoomSubscription,
  usePostPublishedSubscription,
} from './subscriptions';
