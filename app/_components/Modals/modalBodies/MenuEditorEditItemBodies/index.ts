export { CreateNewCategory } from './CreateNewCategory';
export { EditCategory } from './EditCategory';
export { EditLink } from './EditLink';
