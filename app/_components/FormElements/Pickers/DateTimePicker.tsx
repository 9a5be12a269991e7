import dayjs from 'dayjs';
import { type ReactNode, useState } from 'react';
import { DatePicker, TimePicker } from './framedPickers';

interface DateTimePickerProps {
  /** Replaces the selected time whenever it changes. */
  value?: Date;
  /** Called with Unix seconds. */
  onChange?: (seconds: number) => void;
  showTime?: boolean;
  label?: ReactNode;
  required?: boolean;
  disableBefore?: Date;
  /** The earliest selectable time. */
  startTime?: Date;
  /** Both are passed to the time field. */
  padded?: boolean;
  grow?: boolean;
}

/** Selects a date and, with `showTime`, a time. */
export function DateTimePicker({
  value: given,
  onChange,
  showTime = false,
  label,
  required,
  disableBefore,
  startTime,
  padded,
  grow,
}: DateTimePickerProps) {
  const [value, setValue] = useState(given ?? null);
  const [followed, setFollowed] = useState(given?.getTime());
  if (!Object.is(given?.getTime(), followed)) {
    setFollowed(given?.getTime());
    setValue(given ?? null);
  }
  const change = (picked: Date) => {
    // Picking the first possible day doesn't select a time yet, so the earliest one is used.
    const isTooEarly = startTime && picked < startTime && dayjs(picked).isSame(startTime, 'day');
    const date = isTooEarly ? startTime : picked;
    setValue(date);
    // Called even if nothing changed: picking the suggested day selects it.
    onChange?.(Math.floor(date.getTime() / 1000));
  };
  return (
    <>
      <DatePicker
        label={label}
        required={required}
        padded
        value={value}
        onChange={change}
        disableBefore={disableBefore}
      />
      {showTime && (
        <TimePicker value={value} onChange={change} startTime={startTime} padded={padded} grow={grow} />
      )}
    </>
  );
}
