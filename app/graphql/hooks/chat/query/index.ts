export { useGroupedChatMessages } from './useGroupedChatMessages';
