/*
 * Shows the saved text under its label in view mode, and an input inside a `ValidationWrapper` in
 * the other modes. Either way it may render nothing at all.
 */
import { type PostFieldProps, readOptions } from 'app/_components/Post/fieldTypes/PostFieldProps';
import { StoredText } from 'app/_components/Post/fieldTypes/StoredText';
import { PostContextMode } from 'app/_components/Post/PostContext/types';
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { ValidationWrapper } from 'app/_components/Post/ValidationWrapper';
import { ViewLabel } from 'app/_components/Post/ViewLabel';
import { InputFormFieldAddEditMode } from './InputFormFieldAddEditMode';

/** A single line of text. A field with a default value is read-only, since the server fills it. */
export function InputFormField(props: PostFieldProps) {
  const { mode } = usePostContextState();
  const { name, label, savedValue, options } = props;
  if (mode === PostContextMode.view) {
    // Without a text, the label is left out too.
    if (!savedValue) return null;
    return (
      <>
        <ViewLabel>{label.post}</ViewLabel>
        <StoredText text={String(savedValue)} />
      </>
    );
  }
  // Hides the field outside view mode even if it has a saved value. An empty default doesn't
  // count, and the field stays editable.
  if (readOptions(options).default_value) return null;
  return (
    <ValidationWrapper inputName={name}>
      <InputFormFieldAddEditMode {...props} />
    </ValidationWrapper>
  );
}
