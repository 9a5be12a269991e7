export { AtomTemplate } from './AtomTemplate';
