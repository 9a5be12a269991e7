/*
 * Combines a text input with a calendar in a popover, both of which set the same date. Typed text
 * is kept as it is while the user edits, and a date is only reported once the text can be read.
 * Text and calendar dates take the same path, on which the new day gets the time of the previous
 * date. Leaving the field either shows an error for unreadable text or drops the typed text.
 */
import { faCalendarDay } from '@fortawesome/free-solid-svg-icons/faCalendarDay';
import type { DateView } from '@mui/x-date-pickers/models';
import { useUnfinishedText } from 'app/_components/FormElements/useUnfinishedText';
import type { FramedControlProps } from 'app/_components/FormElements/withWrapper';
import { Icon } from 'app/_components/Icon/Icon';
import { preloadable } from 'app/_helpers/preloadable';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import dayjs from 'dayjs';
import { type ComponentPropsWithoutRef, useRef, useState } from 'react';
import { PickerPopover } from './PickerPopover';
import { StyledFormControl } from './styledComponents';
import { readDate, useDateText } from './useDateText';

/**
 * The dynamic import keeps the calendar code out of the bundle of the field.
 */
const Calendar = preloadable(() => import('./Calendar'));

type DatePickerProps = Omit<
  ComponentPropsWithoutRef<'input'>,
  keyof FramedControlProps | 'onChange' | 'value'
> &
  FramedControlProps & {
    value?: Date | null;
    /** Called when a valid date was typed or selected. */
    onChange?: (date: Date, text: string) => void;
    /** Called when the date was deleted. Without this handler, the date returns when the field loses the focus. */
    onClear?: () => void;
    /** The first day that can be selected. */
    disableBefore?: Date | null;
    /**
     * Used for reading and writing the text, and as the default placeholder.
     */
    format?: string;
    /** What the calendar shows, for fields that only need a month. */
    views?: readonly DateView[];
  };

/** A date field with a calendar. */
export function DatePicker({
  value = null,
  onChange,
  onClear,
  onError,
  disableBefore,
  format = 'MM/DD/YYYY',
  views,
  label: _label,
  ...field
}: DatePickerProps) {
  // Gives the popover the whole field to refer to, not just the icon.
  const frame = useRef<HTMLDivElement>(null);
  const [isOpen, setOpen] = useState(false);
  const { date, setDate, text, isUnreadable, setTyped } = useDateText(value, format);
  const openLabel = useTranslate({ id: 'choose_date' });
  // December 31 of the current year, since month 11 is December. As 31 cannot be a month, the
  // example shows the order of day and month, as in 12/31.
  const example = dayjs(new Date(new Date().getFullYear(), 11, 31)).format(format);
  const message = useTranslate({ id: 'date_cannot_be_read', extraProps: { example } });

  const accept = (newDate: Date) => {
    setDate(newDate);
    onChange?.(newDate, dayjs(newDate).format(format));
  };
  // The raw text is stored first, so that typing is not reformatted midway. Text that is neither
  // readable nor empty leaves the date as it was.
  const type = (newText: string) => {
    setTyped(newText);
    const read = readDate(newText, format);
    if (read) accept(atTimeOf(date, read.toDate()));
    else if (onClear && !newText.trim()) {
      setDate(null);
      onClear();
    }
  };
  const unfinished = useUnfinishedText(isUnreadable ? message : undefined, onError);
  // Unreadable text stays in the field so that the user can correct it.
  const leave = () => {
    if (isUnreadable) unfinished.showError();
    else setTyped(undefined);
  };
  // Typed text is dropped, because it would otherwise hide the selected date.
  const pick = (newDate: Date) => {
    setOpen(false);
    setTyped(undefined);
    accept(atTimeOf(date, newDate));
  };

  return (
    <StyledFormControl ref={frame} className="form-control-root">
      <input
        className="field-text date-input"
        autoComplete="off"
        placeholder={format}
        {...field}
        ref={unfinished.ref}
        value={text}
        onChange={(event) => type(event.target.value)}
        onBlur={leave}
      />
      <Icon icon={faCalendarDay} label={openLabel} onClick={() => setOpen(true)} disabled={field.disabled} />
      <PickerPopover
        field={frame}
        isOpen={isOpen}
        onClose={() => setOpen(false)}
        label={openLabel}
        size={{ width: '20rem', minHeight: views ? '19.5rem' : '24.5rem' }}
      >
        <Calendar date={date} onPick={pick} disableBefore={disableBefore} views={views} />
      </PickerPopover>
    </StyledFormControl>
  );
}

/** Keeps the time of the previous date. */
function atTimeOf(earlier: Date | null, day: Date) {
  // Changes and returns `day` itself, so pass a `Date` that nothing else uses. If the earlier date
  // has the time 14:30, March 8 at 00:00 becomes March 8 at 14:30. Without an earlier date, `day`
  // keeps its own time.
  if (earlier) day.setHours(earlier.getHours(), earlier.getMinutes(), earlier.getSeconds());
  return day;
}
