import { inTwoModes } from '../inTwoModes';
import { CheckboxAddEditMode } from './CheckboxAddEditMode';
import { CheckboxViewMode } from './CheckboxViewMode';

/** A yes or no. */
export const Checkbox = inTwoModes(CheckboxViewMode, CheckboxAddEditMode);
