import { PostContextMode } from '../../PostContext/types';
import { usePostContextState } from '../../PostContext/usePostContextState';
import { ValidationWrapper } from '../../ValidationWrapper';
import { ViewLabel } from '../../ViewLabel';
import { type PostFieldProps, readOptions } from '../PostFieldProps';
import { StoredText } from '../StoredText';
import { InputFormFieldAddEditMode } from './InputFormFieldAddEditMode';

/** A single line of text. A field with a default value is read-only, since the server fills it. */
export function InputFormField(props: PostFieldProps) {
  const { mode } = usePostContextState();
  const { name, label, savedValue, options } = props;
  if (mode === PostContextMode.view) {
    if (!savedValue) return null;
    return (
      <>
        <ViewLabel>{label.post}</ViewLabel>
        <StoredText text={String(savedValue)} />
      </>
    );
  }
  if (readOptions(options).default_value) return null;
  return (
    <ValidationWrapper inputName={name}>
      <InputFormFieldAddEditMode {...props} />
    </ValidationWrapper>
  );
}
