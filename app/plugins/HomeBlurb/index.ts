export { HomeBlurb } from './HomeBlurb';
