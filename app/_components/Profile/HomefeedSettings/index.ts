export { HomefeedSettings } from './HomefeedSettings';
