export { useFilter } from './useFilter';
