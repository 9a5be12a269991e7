import { inTwoModes } from 'app/_components/Post/fieldTypes/inTwoModes';
import { DropdownAddEditMode } from './DropdownAddEditMode';
import { DropdownViewMode } from './DropdownViewMode';

/** One option of a list. */
export const Dropdown = inTwoModes(DropdownViewMode, DropdownAddEditMode);
