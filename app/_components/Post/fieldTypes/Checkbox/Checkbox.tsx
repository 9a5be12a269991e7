import { inTwoModes } from 'app/_components/Post/fieldTypes/inTwoModes';
import { CheckboxAddEditMode } from './CheckboxAddEditMode';
import { CheckboxViewMode } from './CheckboxViewMode';

/** A yes/no field. */
export const Checkbox = inTwoModes(CheckboxViewMode, CheckboxAddEditMode);
