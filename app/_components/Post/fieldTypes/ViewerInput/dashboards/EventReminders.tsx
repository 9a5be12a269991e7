/*
 * Turns the reminder times saved with the post's event, in minutes, into one readable sentence. It
 * renders nothing when no valid time is left.
 */
import type { EventDatetimeValue } from 'app/_components/Post/fieldTypes/EventDatetime/EventDatetimeValue';
import { savedValueOf } from 'app/_components/Post/PostContext/savedValueOf';
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import styled from 'app/theme/styled';
import { T7 } from 'app/theme/typography';
import dayjs from 'dayjs';
import duration from 'dayjs/plugin/duration';
import relativeTime from 'dayjs/plugin/relativeTime';

// `dayjs.duration` needs the first plugin and `humanize` needs both, so they are registered when
// the module loads, before any render.
dayjs.extend(duration);
dayjs.extend(relativeTime);

/** When attendees are reminded of the event. */
export function EventReminders() {
  const { saved } = usePostContextState();
  const { reminders = [] } = (savedValueOf(saved, 'event_datetime') ?? {}) as Partial<EventDatetimeValue>;
  // Values are parsed from text or numbers. Text that isn't a number becomes NaN, which fails the
  // comparison below and is dropped too.
  const times = reminders
    .map((minutes) => Number.parseInt(String(minutes), 10))
    // Negative values are reminders without a selected time.
    .filter((minutes) => minutes >= 0)
    .map((minutes) => dayjs.duration(minutes, 'minutes').humanize());
  if (times.length === 0) return null;
  // Commas join all but the last time: 15, 60 and 1440 give "15 minutes,an hour and a day". With a
  // single time the first part is empty, and the filter removes it together with its "and".
  const list = [times.slice(0, -1).join(','), ...times.slice(-1)].filter(Boolean).join(' and ');
  return <StyledText>{`Reminders will be sent to attendees ${list} before the event`}</StyledText>;
}

const StyledText = styled(T7)`
  color: ${({ theme }) => theme.color.fadedText};
`;
