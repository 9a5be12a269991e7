export { Button } from './NewButton';
export { SwitchControl } from './NewCheckbox';
