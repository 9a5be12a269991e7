import type { FormField } from './formDefinition';

/** The defaults of a new field of a type. The caption is the text of the button that adds it. */
export interface FieldTypeEntry extends Omit<FormField, 'label'> {
  caption: string;
}

/** The server parses these, including the delimiters. */
const ANYTHING = '`(.*)`s';
const PRICE = '/(d*[.]?d{0,2}|^$)/';

const NOT_SEARCHED = { validation_regex: ANYTHING, search_rules: 'none', disabledLabels: ['search'] };

/** The types of fields that administrators can add, in the order of their buttons. */
export const FieldTypeTemplate: readonly FieldTypeEntry[] = [
  { caption: 'Text Input', type: 'input', name: 'input', validation_regex: ANYTHING, search_rules: 'string' },
  { caption: 'Text Area', type: 'textarea', name: 'body', ...NOT_SEARCHED },
  {
    caption: 'Dropdown',
    type: 'dropdown',
    name: 'dropdown',
    validation_regex: ANYTHING,
    search_rules: 'dropdown',
    values: '',
    disabledValues: [],
    disabledLabels: [],
  },
  { caption: 'Attachment', type: 'atoms', name: 'attachments', ...NOT_SEARCHED },
  {
    caption: 'Video',
    type: 'video_private',
    name: 'video',
    ...NOT_SEARCHED,
    options: { disclaimer: '', max: 0, show_download: 0, show_embed: 0, show_view_report: 0 },
  },
  { caption: 'File', type: 'files', name: 'files', ...NOT_SEARCHED },
  { caption: 'Image', type: 'images', name: 'images', ...NOT_SEARCHED },
  { caption: 'Date', type: 'date', name: 'date', validation_regex: ANYTHING, search_rules: 'range' },
  {
    caption: 'Mention',
    type: 'mention',
    name: 'mention',
    validation_regex: ANYTHING,
    search_rules: 'mention',
  },
  { caption: 'Price Input', type: 'price', name: 'price', validation_regex: PRICE, search_rules: 'range' },
  {
    caption: 'Checkbox',
    type: 'checkbox',
    name: 'checkbox',
    validation_regex: ANYTHING,
    search_rules: 'checkbox',
  },
  { caption: 'Label', type: 'label', name: 'label', ...NOT_SEARCHED, hideRequired: true },
];
