export { Mention } from './Mention';
export { MentionAddEditMode } from './MentionAddEditMode';
