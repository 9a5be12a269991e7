export { DefaultHomeView as default } from './DefaultHomeView';
