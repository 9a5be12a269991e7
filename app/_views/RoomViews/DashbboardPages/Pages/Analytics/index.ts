export { Analytics, Analytics as default } from './Analytics';
