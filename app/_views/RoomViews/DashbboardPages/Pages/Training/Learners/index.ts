export { Learners } from './Learners';
