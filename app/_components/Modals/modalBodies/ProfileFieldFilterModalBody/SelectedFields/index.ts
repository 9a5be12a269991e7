export { SelectedFields } from './SelectedFields';
