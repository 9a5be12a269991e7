export type { ProfileFieldFilterProps } from './ProfileFieldContextProvider';
export { withProfileFieldFilterContext } from './ProfileFieldContextProvider';
export { useProfileFieldFilterContext } from './ProfileFieldFilterContext';
