export { PageFilter } from './PageFilter';
export { ProfileFieldFilterModalBody } from './ProfileFieldFilterModalBody';
