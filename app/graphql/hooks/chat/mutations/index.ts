export { useSendChatAttachment } from './useSendChatAttachment';
