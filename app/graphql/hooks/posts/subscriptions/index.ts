export { useAllPostsReadHomefeedSubscriptions } from './useAllPostsReadHomefeedSubscriptions';
export { useAllPostsReadRoomSubscriptions } from './useAllPostsReadRoomSubscriptions';
export { useAttachmentDoneProcessingSubscription } from './useAttachmentDoneProcessingSubscription';
export { usePostCommentPublishedSubscription } from './usePostCommentPublishedSubscription';
export { usePostPublishedInHomefeedSubscription } from './usePostPublishedInHomefeedSubscription';
export { usePostPublishedInRoomSubscription } from './usePostPublishedInRoomSubscription';
export { usePostPublishedSubscription } from './usePostPublishedSubscription';
