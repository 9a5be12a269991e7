import { inTwoModes } from 'app/_components/Post/fieldTypes/inTwoModes';
import { DateFieldAddEditMode } from './DateFieldAddEditMode';
import { DateFieldViewMode } from './DateFieldViewMode';

/** A date without a time. */
export const DateField = inTwoModes(DateFieldViewMode, DateFieldAddEditMode);
