import { inTwoModes } from '../inTwoModes';
import { DataSelectViewMode } from './DataSelectViewMode';
import { DatasetSelectAddEditMode } from './DatasetSelectAddEditMode';

/** Entries of a list that the organisation keeps, such as its places. */
export const DatasetSelect = inTwoModes(DataSelectViewMode, DatasetSelectAddEditMode);
