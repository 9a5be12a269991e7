import { inTwoModes } from '../inTwoModes';
import { MentionAddEditMode } from './MentionAddEditMode';
import { MentionViewMode } from './MentionViewMode';

/** Members and groups that the post names, such as those who a task is for. */
export const Mention = inTwoModes(MentionViewMode, MentionAddEditMode);
