export { useMarkAllChatMessagesRead } from './useMarkAllChatMessagesRead';
export { useNotifyRoomUserIsTypingInRoom } from './useNotifyRoomUserIsTypingInRoom';
export { useSendChatAttachment } from './useSendChatAttachment';
export { useSendChatMessage } from './useSendChatMessage';
