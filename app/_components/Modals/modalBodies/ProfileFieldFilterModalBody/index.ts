export { ProfileFieldFilterModalBody } from './ProfileFieldFilterModalBody';
