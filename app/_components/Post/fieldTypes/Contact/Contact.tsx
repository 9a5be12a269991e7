import { inTwoModes } from 'app/_components/Post/fieldTypes/inTwoModes';
import { ContactAddEditMode } from './ContactAddEditMode';
import { ContactViewMode } from './ContactViewMode';

/** A member or room to contact about the post. */
export const Contact = inTwoModes(ContactViewMode, ContactAddEditMode);
