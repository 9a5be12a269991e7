export { EventDatetime } from './EventDatetime';
export { FileAttachmentsField } from './FileAttachments';
export { InputFormField } from './InputFormField';
export { LabelField } from './LabelField';
export { Mention } from './Mention';
export { PostTextarea } from './PostTextarea';
export { Prerequisites } from './Prerequisites';
export { ViewerInput } from './ViewerInput';
