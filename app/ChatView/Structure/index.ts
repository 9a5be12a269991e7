export { default as ChatBody } from './ChatBody/ChatBody';
export { ChatFooter } from './ChatFooter/ChatFooter';
export { ChatHeader } from './ChatHeader/ChatHeader';
