export { MakeFloatingActionWrapper } from './MakeFloatingActionWrapper';
