export { SwitchControl } from './SwitchControl';
