/*
 * Shows when an event takes place, as one block with a time range if it ends on the day it starts,
 * or else as two blocks joined by "to". `getEventTimes` first converts the saved value to the
 * device's time zone; the two format functions then make the time text of each block, which is
 * empty for all-day events.
 */
import { faCalendarDay } from '@fortawesome/free-solid-svg-icons/faCalendarDay';
import { Glyph } from 'app/_components/Icon/Glyph';
import type { PostFieldProps } from 'app/_components/Post/fieldTypes/PostFieldProps';
import { ViewLabel } from 'app/_components/Post/ViewLabel';
import styled from 'app/theme/styled';
import { T6, TContent } from 'app/theme/typography';
import dayjs, { type Dayjs } from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import timezone from 'dayjs/plugin/timezone';
import utc from 'dayjs/plugin/utc';
import { type EventDatetimeValue, getEventTimes } from './EventDatetimeValue';

// The formats below depend on these plugins: `LT` needs localizedFormat, and `z` needs
// advancedFormat with timezone, which builds on utc.
dayjs.extend(utc);
dayjs.extend(timezone);
dayjs.extend(advancedFormat);
dayjs.extend(localizedFormat);

const DATE_FORMAT = 'DD, MMMM YYYY';
const TIME_FORMAT = 'LT';
const TIMEZONE_FORMAT = 'z';

/** The time of the event in the reader's time zone. */
export function EventDatetimeViewMode({ savedValue }: Pick<PostFieldProps, 'savedValue'>) {
  const value = savedValue as EventDatetimeValue | null;
  // A missing value and a start of 0 both render nothing, not even the label.
  if (!value?.start_datetime) return null;
  const times = getEventTimes(value);
  const start = dayjs(times.start);
  const end = times.end && dayjs(times.end);
  // Days are compared in the device's time zone, so 22:00 to 01:00 takes two blocks. An event
  // without an end takes one.
  const isSameDay = !end || end.isSame(start, 'day');
  return (
    <>
      <ViewLabel>Event date</ViewLabel>
      <StyledRow>
        <StyledGlyph icon={faCalendarDay} />
        <Moment date={start} time={formatLeftTime(start, end, isSameDay, value.allDayChecked)} />
        {!isSameDay && (
          <>
            <TContent>to</TContent>
            <Moment date={end} time={formatRightTime(end, value.allDayChecked)} />
          </>
        )}
      </StyledRow>
    </>
  );
}

/**
 * In the English locale, 9:30 to 11:00 on one day gives "9:30 AM - 11:00 AM" and then the time
 * zone, once. The second time is left out if the end is missing, equals the start or falls on
 * another day, where the right block shows it.
 */
function formatLeftTime(start: Dayjs, end: Dayjs | null, isSameDay: boolean, isAllDay: boolean) {
  if (isAllDay) return '';
  const until = end && isSameDay && !end.isSame(start) ? ` - ${end.format(TIME_FORMAT)}` : '';
  return `${start.format(TIME_FORMAT)}${until} ${start.format(TIMEZONE_FORMAT)}`;
}

/**
 * The end names its own time zone, since the abbreviation can differ from the start's when
 * daylight saving time changes in between.
 */
function formatRightTime(end: Dayjs, isAllDay: boolean) {
  return isAllDay ? '' : end.format(`${TIME_FORMAT} ${TIMEZONE_FORMAT}`);
}

function Moment({ date, time }: { date: Dayjs; time: string }) {
  return (
    <div>
      <TContent as="div">{date.format(DATE_FORMAT)}</TContent>
      {time && <StyledTime as="div">{time}</StyledTime>}
    </div>
  );
}

const StyledRow = styled.div`
  display: flex;
  flex-wrap: wrap;
  align-items: center;
  gap: 0.5rem 0.75rem;
  margin: 0.5rem 0;
  color: ${({ theme }) => theme.color.neutral[600]};
`;

const StyledTime = styled(T6)`
  color: ${({ theme }) => theme.color.fadedText};
`;

const StyledGlyph = styled(Glyph)`
  font-size: 1.25rem;
`;
