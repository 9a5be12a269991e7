import { inTwoModes } from '../inTwoModes';
import { CheckboxAddEditMode } from './CheckboxAddEditMode';
import { CheckboxViewMode } from './CheckboxViewMode';

/** A yes/no field. */
export const Checkbox = inTwoModes(CheckboxViewMode, CheckboxAddEditMode);
