import { inTwoModes } from 'app/_components/Post/fieldTypes/inTwoModes';
import { MentionAddEditMode } from './MentionAddEditMode';
import { MentionViewMode } from './MentionViewMode';

/** Members and groups, such as the assignees of a task. */
export const Mention = inTwoModes(MentionViewMode, MentionAddEditMode);
