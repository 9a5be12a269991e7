export { DefaultListMenu } from './DefaultListMenu';
export { LikesMenu } from './LikesMenu';
export { ViewsMenu } from './ViewsMenu';
