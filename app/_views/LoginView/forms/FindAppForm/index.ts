export { FindAppForm as default } from './FindAppForm';
