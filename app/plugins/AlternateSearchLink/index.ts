export { AlternateSearchLink } from './AlternateSearchLink';
