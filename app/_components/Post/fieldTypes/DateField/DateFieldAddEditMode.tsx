import { DatePicker } from 'app/_components/FormElements';
import { useState } from 'react';
import type { PostFieldProps } from '../PostFieldProps';

type Props = Pick<PostFieldProps, 'label' | 'onChange' | 'savedValue'> &
  Partial<Pick<PostFieldProps, 'editedValue' | 'required'>>;

export function DateFieldAddEditMode({ label, required, savedValue, editedValue, onChange }: Props) {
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

/** A moment of the day at which it is that day nearly everywhere, so that readers far away don't see the next or last one. */
function toSharedMoment(day: Date) {
  const [year, month, date] = [day.getFullYear(), day.getMonth(), day.getDate()] as const;
  const lastMinute = new Date(year, month, date, 23, 59).getTime();
  return Math.min(Date.UTC(year, month, date, 12), lastMinute);
}
