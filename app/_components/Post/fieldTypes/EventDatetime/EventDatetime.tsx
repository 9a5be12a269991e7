import { inTwoModes } from 'app/_components/Post/fieldTypes/inTwoModes';
import { EventDatetimeAddEditMode } from './EventDatetimeAddEditMode';
import { EventDatetimeViewMode } from './EventDatetimeViewMode';

/** The time of an event and its reminders. */
export const EventDatetime = inTwoModes(EventDatetimeViewMode, EventDatetimeAddEditMode);
