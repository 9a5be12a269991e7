export { ActiveFiltersViewOnly } from './ActiveFiltersViewOnly';
