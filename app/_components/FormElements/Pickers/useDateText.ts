import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { useState } from 'react';

dayjs.extend(customParseFormat);

const FIRST_YEAR = 1900;

/** Parses a typed date, with or without leading zeros. Returns undefined if it is invalid. */
export function readDate(text: string, format: string) {
  const withoutZeros = format.replace('MM', 'M').replace('DD', 'D');
  const date = dayjs(text.trim(), [format, withoutZeros], true);
  return date.isValid() && date.year() >= FIRST_YEAR ? date : undefined;
}

/** The date of a field and its text. While the member types, the text stays as it is, even if the date changes. */
export function useDateText(value: Date | null, format: string) {
  const [date, setDate] = useState(value);
  const [given, setGiven] = useState(value?.getTime());
  const [typed, setTyped] = useState<string>();
  const isUnreadable = Boolean(typed && !readDate(typed, format));
  if (!Object.is(given, value?.getTime())) {
    setGiven(value?.getTime());
    if (value?.getTime() !== date?.getTime()) {
      setDate(value);
      // Keeps an invalid text, so that the member can correct it.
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
