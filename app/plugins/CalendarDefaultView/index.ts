export { useCalendarDefaultViewPlugin } from './useCalendarDefaultViewPlugin';
