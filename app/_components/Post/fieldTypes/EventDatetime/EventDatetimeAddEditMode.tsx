/*
 * Edits the times, all-day flag, reminders and lockout of an event as one value. On each render,
 * the edited or saved value is converted to the device's time zone, and each input reports a
 * complete new value through `change`. The value itself therefore lives outside; the state here
 * holds only the defaults of a new event and the times from before it became all-day. An end
 * before the start is reported by a check that is registered in the post context.
 */
import { Checkbox, DateTimePicker } from 'app/_components/FormElements';
import type { PostFieldProps } from 'app/_components/Post/fieldTypes/PostFieldProps';
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useEffect, useState } from 'react';
import { type EventDatetimeValue, getDatetime, getInitialState } from './EventDatetimeValue';
import { Reminders } from './Reminders';

type Props = Pick<PostFieldProps, 'name' | 'onChange' | 'savedValue'> &
  Partial<Pick<PostFieldProps, 'editedValue' | 'showReminders'>>;

export function EventDatetimeAddEditMode({
  name,
  savedValue,
  editedValue,
  onChange,
  showReminders = true,
}: Props) {
  // Computed once, so that the default start doesn't jump to a later quarter of an hour while the
  // form is open.
  const [newEvent] = useState(() => getInitialState({}));
  // Not kept in state, since somebody else may change a part of the event.
  const stored = (editedValue ?? savedValue) as EventDatetimeValue | null;
  const value = stored ? getInitialState({ savedValue: stored }) : newEvent;
  const { allDayChecked, start_datetime, end_datetime, creator_timezone, reminders, lockout } = value;
  // The device's time zone may have changed since the last render; new input is in the current one.
  const change = (updates: Partial<EventDatetimeValue>) =>
    onChange({ ...getInitialState({ savedValue: value }), ...updates });

  const [timed, setTimed] = useState<Partial<EventDatetimeValue>>({});
  // Checking the box moves both times to midnight and remembers the old ones; unchecking puts
  // those times of day on the current days. An event from 09:30 to 11:00 that is moved by a day
  // while it is all-day gets 09:30 to 11:00 back on the new day. If no times are remembered, it
  // stays at midnight.
  const changeAllDay = (checked: boolean) => {
    setTimed(checked ? value : {});
    const move = (datetime?: number | null, time?: number | null) =>
      getDatetime({ allDayChecked: checked, datetime, time });
    const start = move(start_datetime, timed.start_datetime) ?? start_datetime;
    const end = move(end_datetime, timed.end_datetime);
    // The restored end can lie before the start: if an event from 22:00 to 01:00 is cut to a
    // single day, its end would be 01:00 of that day, so it is raised to 22:00. A missing end
    // stays missing.
    change({ allDayChecked: checked, start_datetime: start, end_datetime: end && Math.max(start || 0, end) });
  };
  // In all-day mode a picked time becomes the midnight of its day; otherwise it is unchanged.
  const toDay = (datetime: number) => getDatetime({ allDayChecked, datetime }) ?? datetime;
  const changeStart = (picked: number) => {
    const start = toDay(picked);
    // Until an end is selected, it follows the start.
    const isFollowing = !end_datetime || end_datetime === start_datetime || end_datetime <= start;
    // With 10:00 as both start and end, picking 14:00 moves both. With 10:00 to 12:00, picking
    // 11:00 leaves the end alone, while 13:00 takes it along.
    change({ start_datetime: start, ...(isFollowing && { end_datetime: start }) });
  };

  useEndCheck(name, value);

  // Some servers leave the start out.
  const start = start_datetime ? new Date(start_datetime * 1000) : undefined;
  return (
    <>
      <Checkbox
        inlineLabel
        padded
        label="All Day Event"
        checked={allDayChecked}
        onChange={(_event, checked) => changeAllDay(checked)}
      />
      <DateTimePicker
        label={`Event Date (${creator_timezone})`}
        required
        padded
        grow
        showTime={!allDayChecked}
        value={start}
        disableBefore={new Date()}
        onChange={changeStart}
      />
      <DateTimePicker
        label="to"
        required
        padded
        showTime={!allDayChecked}
        value={end_datetime ? new Date(end_datetime * 1000) : undefined}
        disableBefore={start}
        startTime={start}
        onChange={(picked) => change({ end_datetime: toDay(picked) })}
      />
      {showReminders && (
        <>
          <Reminders model={reminders} onModelChange={(model) => change({ reminders: model })} />
          <Checkbox
            inlineLabel
            padded
            label="Prevent cancellations within 24 hours of event start time"
            checked={lockout}
            onChange={(_event, checked) => change({ lockout: checked })}
          />
        </>
      )}
    </>
  );
}

/** The calendar disables days before the start, but they can be typed. */
function useEndCheck(inputName: string, { start_datetime, end_datetime }: EventDatetimeValue) {
  const { addFlush } = usePostContextState();
  const message = useTranslate({ id: 'event_ends_before_start' });
  const isReversed = Boolean(end_datetime && end_datetime < start_datetime);
  // The result of `addFlush` is the effect's cleanup, so React calls it when the message changes,
  // the order is right again or the editor unmounts. An end equal to the start is allowed.
  useEffect(
    () => (isReversed ? addFlush(() => ({ inputName, message })) : undefined),
    [addFlush, isReversed, inputName, message],
  );
}
