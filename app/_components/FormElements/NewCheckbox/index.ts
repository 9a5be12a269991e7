export { Checkbox, CheckboxVariant } from './Checkbox';
export { SwitchControl } from './SwitchControl';
