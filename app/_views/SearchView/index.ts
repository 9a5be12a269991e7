export { SearchView as default } from './SearchView';
