export { AutoComplete as default } from './AutoComplete';
