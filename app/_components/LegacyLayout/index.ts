export { Masonry } from './Masonry';
export { SubHeader } from './SubHeader';
