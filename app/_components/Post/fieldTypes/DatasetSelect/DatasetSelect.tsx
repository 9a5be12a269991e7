import { inTwoModes } from 'app/_components/Post/fieldTypes/inTwoModes';
import { DataSelectViewMode } from './DataSelectViewMode';
import { DatasetSelectAddEditMode } from './DatasetSelectAddEditMode';

/** Entries of a list that the tenant maintains, such as its locations. */
export const DatasetSelect = inTwoModes(DataSelectViewMode, DatasetSelectAddEditMode);
