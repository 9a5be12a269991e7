import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { useState } from 'react';

dayjs.extend(customParseFormat);

const FIRST_YEAR = 1900;

/** Reads a typed date, with or without leading zeros; undefined while it is none. */
export function readDate(text: string, format: string) {
  const withoutZeros = format.replace('MM', 'M').replace('DD', 'D');
  const date = dayjs(text.trim(), [format, withoutZeros], true);
  return date.isValid() && date.year() >= FIRST_YEAR ? date : undefined;
}

/**
 * The date of a field and the text that stands for it. What is being typed stays as it is until the field is left,
 * however the date changes meanwhile.
 */
export function useDateText(value: Date | null, format: string) {
  const [date, setDate] = useState(value);
  const [given, setGiven] = useState(value?.getTime());
  const [typed, setTyped] = useState<string>();
  const isUnreadable = Boolean(typed && !readDate(typed, format));
  if (!Object.is(given, value?.getTime())) {
    setGiven(value?.getTime());
    if (value?.getTime() !== date?.getTime()) {
      setDate(value);
      // What can't be read is still to be corrected.
      if (!isUnreadable) setTyped(undefined);
    }
  }
  const known = date && dayjs(date);
  return {
    date: known?.isValid() ? date : null,
    setDate,
    isUnreadable,
    setTyped,
    text: typed ?? (known?.isValid() ? known.format(format) : ''),
  };
}
