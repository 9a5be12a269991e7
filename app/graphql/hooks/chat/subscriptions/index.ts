export { useChatMessageSentSubscription } from './useChatMessageSentSubscription';
export { useTypingUsersInRoomSubscription } from './useTypingUsersInRoomSubscription';
