import dayjs from 'dayjs';
import { type ReactNode, useState } from 'react';
import { DatePicker, TimePicker } from './framedPickers';

interface DateTimePickerProps {
  /** Takes the place of what was chosen whenever it is another moment. */
  value?: Date;
  /** The chosen time in Unix seconds. */
  onChange?: (seconds: number) => void;
  showTime?: boolean;
  label?: ReactNode;
  required?: boolean;
  disableBefore?: Date;
  /** The earliest moment to choose. */
  startTime?: Date;
  /** These two are for the time field. */
  padded?: boolean;
  grow?: boolean;
}

/** A date, and with it a time where one is asked for. */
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
    // Whoever picks the first possible day hasn't chosen a time yet.
    const isTooEarly = startTime && picked < startTime && dayjs(picked).isSame(startTime, 'day');
    const date = isTooEarly ? startTime : picked;
    setValue(date);
    // Also when it was shown already: whoever chooses the proposed day has chosen.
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
