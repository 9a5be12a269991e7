/*
 * Puts both plain pickers into withWrapper and exports the results under the same names.
 */
import { withWrapper } from 'app/_components/FormElements/withWrapper';
import { DatePicker as PlainDatePicker } from './DatePicker';
import { TimePicker as PlainTimePicker } from './TimePicker';

export const DatePicker = withWrapper(PlainDatePicker);
export const TimePicker = withWrapper(PlainTimePicker);
