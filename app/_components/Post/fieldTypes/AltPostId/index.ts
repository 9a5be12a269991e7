export { AltPostId } from './AltPostId';
