export { Events as default } from './Events';
