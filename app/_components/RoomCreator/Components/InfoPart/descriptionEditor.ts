/*
 * Defines which buttons, font sizes and text colors the editor for room descriptions offers.
 */
import type { EditorSettings } from 'app/_components/FormElements/RichTextEditor/getEditorConfig';

const GROUPS = [
  ['bold', 'italic', 'underline', 'fontSize'],
  ['formatOL', 'formatUL'],
  ['textColor', 'insertLink'],
  ['undo', 'redo'],
  ['html'],
];

/**
 * Each group becomes an entry named by its position, with all its buttons visible: the first is
 * group0 with 4. Mobile has its own shorter list, so a button added to GROUPS doesn't appear
 * there.
 */
export const TOOLBARS: EditorSettings = {
  allButtons: Object.fromEntries(
    GROUPS.map((buttons, index) => [`group${index}`, { buttons, buttonsVisible: buttons.length }]),
  ),
  mobileButtons: { left: ['bold', 'italic', 'underline', 'formatUL', 'insertLink'], right: ['textColor'] },
};

export const CHOICES = {
  fontSizes: ['15', '18', '24'],
  textColors: {
    Black: '#000000',
    Orange: '#FF6600',
    Green: '#008000',
    Blue: '#0000FF',
    Red: '#FF0000',
    Violet: '#800080',
  },
};
