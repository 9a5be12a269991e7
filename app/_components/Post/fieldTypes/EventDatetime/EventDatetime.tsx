import { inTwoModes } from '../inTwoModes';
import { EventDatetimeAddEditMode } from './EventDatetimeAddEditMode';
import { EventDatetimeViewMode } from './EventDatetimeViewMode';

/** When an event takes place, and when its guests are reminded of it. */
export const EventDatetime = inTwoModes(EventDatetimeViewMode, EventDatetimeAddEditMode);
