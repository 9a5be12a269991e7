export { DateTimePicker } from './DateTimePicker';
export { DatePicker, TimePicker } from './framedPickers';
