/*
 * Fills the footer bar of an event with its status and a pill for its start.
 */
import { useFormatTimestamp } from 'app/_helpers/hooks/useFormatTimestamp';
import { Pill } from './Pill';
import { Status } from './Status';

interface EventProps {
  status?: string;
  datetime?: { start_datetime?: number; creator_timezone?: string; allDayChecked?: boolean };
}

/** Shows the start in the time zone of the event's creator. */
export function Event({ status, datetime }: EventProps) {
  // An all-day event shows only the date, as in "5 Mar, 2024". Others add the time and the zone,
  // as in "2:30 PM" followed by the zone's abbreviation.
  const start = useFormatTimestamp(
    datetime?.start_datetime,
    datetime?.allDayChecked ? 'D MMM, YYYY' : 'D MMM, YYYY h:mm A z',
    datetime?.creator_timezone,
  );
  return (
    <>
      <Status status={status} />
      <Pill>{start}</Pill>
    </>
  );
}
