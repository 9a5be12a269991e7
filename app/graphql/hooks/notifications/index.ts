export { useRenotifyPostUsers } from './mutations/useRenotifyPostUsers';
export { useRenotifyPostUsersWhoHaventResponded } from './mutations/useRenotifyPostUsersWhoHaventResponded';
export { useRenotifyViewerInputUsers } from './mutations/useRenotifyViewerInputUsers';
export { useAllMyUnreadNotifications } from './query/useAllMyUnreadNotifications';
export { GET_COUNT_FOR_ROOM } from './query/useGetCountForRoom';
export { NotificationListType } from './query/useNotificationList';
export { UNREAD_POST_COUNT_UPDATE_SUBSCRIPTION, useNotifyUserSubscription } from './subscriptions';
