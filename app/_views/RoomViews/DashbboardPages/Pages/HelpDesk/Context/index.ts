export { useHelpDeskContext } from './HelpDeskContext';
export { withHelpDeskContext } from './withHelpDeskContext';
