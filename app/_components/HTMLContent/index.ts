export { MessageHTMLContent } from './MessageHTMLContent';
