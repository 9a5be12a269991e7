export { FindAppForm } from './FindAppForm';
