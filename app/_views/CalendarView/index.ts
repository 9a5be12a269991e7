export { CalendarView as default } from './CalendarView';
