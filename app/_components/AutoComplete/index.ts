export { AsyncSearchAutoComplete } from './AsyncSearchAutoComplete';
