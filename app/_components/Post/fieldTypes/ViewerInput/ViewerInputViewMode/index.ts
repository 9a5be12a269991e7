export { EventsViewerInputViewMode } from './EventsViewerInputViewMode';
export { ViewerInputViewMode } from './ViewerInputViewMode';
