export { NoItemsInList } from 'app/_components/NoItemsInList';
export { Cover } from './Cover';
export { CoverLabelBase } from './CoverLabelBase';
export { CoverType } from './CoverType';
