export { CustomEditor, RichTextEditor } from './CustomEditor';
export type { EditorHandle } from './EditorHandle';
