export { CustomEditor } from './CustomEditor';
export type { EditorHandle } from './EditorHandle';
export { RichTextEditor } from './RichTextEditor';
