export { DefaultListMenu } from './DefaultListMenu';
