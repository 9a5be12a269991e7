export { HeaderNav } from './HeaderNav';
