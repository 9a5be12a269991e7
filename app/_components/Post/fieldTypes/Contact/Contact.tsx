import { inTwoModes } from '../inTwoModes';
import { ContactAddEditMode } from './ContactAddEditMode';
import { ContactViewMode } from './ContactViewMode';

/** A colleague or a room to turn to about the post. */
export const Contact = inTwoModes(ContactViewMode, ContactAddEditMode);
