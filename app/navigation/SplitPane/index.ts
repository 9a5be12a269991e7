export { ListItem } from './ListItem';
export { SplitPane } from './SplitPane';
