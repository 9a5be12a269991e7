export { useLazyQuery } from './useLazyQuery';
