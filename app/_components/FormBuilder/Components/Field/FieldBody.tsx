/*
 * Chooses what a field's row contains by the field's type. Dropdowns and checkboxes get working
 * controls that report through onChange, while the other types get a label text or a preview
 * without function. Upload and text previews are looked up in tables, and a type that is found
 * nowhere ends up as a plain box that says "field".
 */
import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import { faCalendar } from '@fortawesome/free-solid-svg-icons/faCalendar';
import { faFile } from '@fortawesome/free-solid-svg-icons/faFile';
import { faImage } from '@fortawesome/free-solid-svg-icons/faImage';
import { faPaperclip } from '@fortawesome/free-solid-svg-icons/faPaperclip';
import { faVideo } from '@fortawesome/free-solid-svg-icons/faVideo';
import type { PhraseId } from '__generated__/phrases';
import { findFormType } from 'app/_components/FormBuilder/Utils/FormTypeTemplate';
import type { FormField } from 'app/_components/FormBuilder/Utils/formDefinition';
import { Checkbox } from 'app/_components/FormElements/NewCheckbox';
import { Glyph } from 'app/_components/Icon/Glyph';
import { useTranslation } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import Dropdown from './Dropdown';

/**
 * Types that are previewed as an upload button, with its icon and phrase. Other types give
 * undefined, which lets FieldBody go on to its next case.
 */
const UPLOADS: Partial<Record<string, [IconDefinition, PhraseId]>> = {
  files: [faFile, 'files'],
  attachments: [faPaperclip, 'attachments'],
  atoms: [faPaperclip, 'attachments'],
  video_private: [faVideo, 'video'],
  images: [faImage, 'images'],
};

/**
 * Phrases for the types that are previewed as a text box. A type without an entry still gets a
 * box, with a fixed text.
 */
const TEXTS: Partial<Record<string, PhraseId>> = {
  textarea: 'text_box_field',
  textbox: 'text_box_field',
  title: 'title',
  input: 'input_field',
  input_long: 'input_long',
  mention: 'mention_field',
  viewer_input: 'viewer_input_field',
  price: 'price_input_field',
  contact: 'contact',
  event_datetime: 'event_datetime_field',
};

interface FieldBodyProps {
  field: FormField;
  formType: string;
  isMutable: boolean;
  onChange: (changes: Partial<FormField>) => void;
}

/** The content of a field's row in the form editor: settings of its type, or a preview. */
export function FieldBody({ field, formType, isMutable, onChange }: FieldBodyProps) {
  const { translate } = useTranslation();
  const { type, name, values, label } = field;
  if (type === 'dropdown') {
    // Locked choices come from the field of the same name in the form type's definition. If there
    // is none, the result is undefined and Dropdown falls back to an empty list, so all choices
    // can be edited.
    const locked = findFormType(formType)?.fields.find((known) => known.name === name)?.disabledValues;
    return <Dropdown field={field} locked={locked} onChange={onChange} />;
  }
  // The value can be a number or a string. As "0" is truthy, it is ruled out separately: 0, "0"
  // and a missing value are unchecked, 1 and "1" are checked.
  if (type === 'checkbox')
    return (
      <Checkbox
        inlineLabel
        label={translate('checked_by_default')}
        checked={Boolean(values) && values !== '0'}
        onChange={(_event, checked) => onChange({ values: checked ? 1 : 0 })}
      />
    );
  // The optional chaining is needed because typeof null is also "object".
  if (type === 'label') return <p>{(typeof label === 'object' && label?.input) || 'label'}</p>;
  const upload = UPLOADS[type];
  if (upload)
    return (
      <StyledButton>
        <Glyph icon={upload[0]} /> Upload {translate(upload[1])}
      </StyledButton>
    );
  if (type === 'date')
    return (
      <StyledButton>
        <Glyph icon={faCalendar} /> {translate('date_field')}
      </StyledButton>
    );
  const text = TEXTS[type];
  return (
    <StyledBox data-tall={type === 'textarea'}>
      {text ? translate(text) : 'field'}
      {!isMutable && translate('field_immutable')}
    </StyledBox>
  );
}

const StyledBox = styled.div`
  display: flex;
  align-items: flex-start;
  box-sizing: border-box;
  min-height: 2.5rem;
  padding: 0.5rem 0.75rem;
  border: 1px solid ${({ theme }) => theme.color.neutral[200]};
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[50]};
  color: ${({ theme }) => theme.color.fadedText};
  font-size: 0.875rem;
  line-height: 1.25rem;
  cursor: not-allowed;
  &[data-tall='true'] {
    min-height: 5rem;
  }
`;

/**
 * Only looks like a button: it is a div based on the preview box, so it can't be focused by
 * keyboard and keeps the box's not-allowed cursor.
 */
const StyledButton = styled(StyledBox)`
  gap: 0.5rem;
  width: fit-content;
  align-items: center;
`;
