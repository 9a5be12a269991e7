export { Filters } from './Filters';
export { Members } from './Members';
export { ProgressBar } from './ProgressBar';
export { Stats } from './Stats';
