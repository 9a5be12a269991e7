export { DateField } from './DateField';
export { DateFieldAddEditMode } from './DateFieldAddEditMode';
