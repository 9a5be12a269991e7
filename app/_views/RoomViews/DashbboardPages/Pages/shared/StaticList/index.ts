export { StaticList } from './StaticList';
