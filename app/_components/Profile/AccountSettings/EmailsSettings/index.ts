export { EmailsSettings } from './EmailsSettings';
