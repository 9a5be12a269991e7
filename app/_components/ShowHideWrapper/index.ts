export { ShowHideWrapper } from './ShowHideWrapper';
