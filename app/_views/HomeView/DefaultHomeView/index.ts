export { DefaultHomeView } from './DefaultHomeView';
