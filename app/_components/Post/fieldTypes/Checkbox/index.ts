export { Checkbox } from './Checkbox';
export { CheckboxAddEditMode } from './CheckboxAddEditMode';
