import { inTwoModes } from '../inTwoModes';
import { DropdownAddEditMode } from './DropdownAddEditMode';
import { DropdownViewMode } from './DropdownViewMode';

/** One option of a list. */
export const Dropdown = inTwoModes(DropdownViewMode, DropdownAddEditMode);
