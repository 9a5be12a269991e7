/*
 * Leaves the typed text to an uncontrolled input, which takes its starting text at mount, and
 * passes each change to `onChange` as a plain string.
 */
import { Input } from 'app/_components/FormElements';
import { type PostFieldProps, startingText } from 'app/_components/Post/fieldTypes/PostFieldProps';
import { usePreFill } from 'app/_components/Post/usePreFill';

type Props = Pick<PostFieldProps, 'label' | 'onChange' | 'savedValue'> &
  Partial<Pick<PostFieldProps, 'preFilledValue' | 'editedValue' | 'required'>>;

export function InputFormFieldAddEditMode({
  label,
  onChange,
  savedValue,
  preFilledValue,
  editedValue,
  required,
}: Props) {
  // A default value in the input isn't reported by itself, so `usePreFill` gets `onChange` to
  // apply the pre-filled one.
  usePreFill({ savedValue, editedValue, preFilledValue, apply: onChange });
  return (
    <Input
      label={label.input}
      required={required}
      padded
      defaultValue={startingText({ editedValue, savedValue, preFilledValue })}
      onChange={(event) => onChange(event.target.value)}
    />
  );
}
