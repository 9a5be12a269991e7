import { inTwoModes } from '../inTwoModes';
import { DateFieldAddEditMode } from './DateFieldAddEditMode';
import { DateFieldViewMode } from './DateFieldViewMode';

/** A day. */
export const DateField = inTwoModes(DateFieldViewMode, DateFieldAddEditMode);
