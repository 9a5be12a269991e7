/*
 * Edits a date that is stored in Unix seconds. A picked day goes through `toSharedMoment`, whose
 * milliseconds are divided by 1000, and clearing the date reports null.
 */
import { DatePicker } from 'app/_components/FormElements';
import type { PostFieldProps } from 'app/_components/Post/fieldTypes/PostFieldProps';
import { useState } from 'react';
import { toSharedMoment } from './sharedMoment';

type Props = Pick<PostFieldProps, 'label' | 'onChange' | 'savedValue'> &
  Partial<Pick<PostFieldProps, 'editedValue' | 'required'>>;

export function DateFieldAddEditMode({ label, required, savedValue, editedValue, onChange }: Props) {
  // Only undefined falls back to the saved value, since an edited null means that the date was
  // cleared. Null and 0 both leave the picker empty.
  const [startingDate] = useState(() => {
    const seconds = Number(editedValue === undefined ? savedValue : editedValue);
    return seconds ? new Date(seconds * 1000) : null;
  });
  return (
    <DatePicker
      label={label.input}
      required={required}
      padded
      value={startingDate}
      onChange={(day) => onChange(toSharedMoment(day) / 1000)}
      onClear={() => onChange(null)}
    />
  );
}
