export { UNREAD_POST_COUNT_UPDATE_SUBSCRIPTION } from './UseUnreadPostCountUpdateSubscription';
export { useNotificationListHasBeenRead } from './useNotificationListHasBeenRead';
export { useNotificationListHasNewPost } from './useNotificationListHasNewPost';
export { useNotifyUserSubscription } from './useNotifyUserSubscription';
