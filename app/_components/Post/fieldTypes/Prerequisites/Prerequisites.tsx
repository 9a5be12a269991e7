import { inTwoModes } from 'app/_components/Post/fieldTypes/inTwoModes';
import { PrerequisitesAddEditMode } from './PrerequisitesAddEditMode';
import { PrerequisitesViewMode } from './PrerequisitesViewMode';

/** Posts that a reader has to complete first. */
export const Prerequisites = inTwoModes(PrerequisitesViewMode, PrerequisitesAddEditMode);
