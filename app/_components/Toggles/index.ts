export { Toggle } from './Toggle';
export { ToggleContextProvider } from './ToggleContext';
export { ToggleHeader } from './ToggleHeader';
export { TogglePanel } from './TogglePanel';
export { Toggles } from './Toggles';
