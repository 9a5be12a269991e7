import { type CalendarEvent, eventsIn, lastMomentOf } from './CalendarEvent';
import { daysOf } from './days';

interface Bar {
  event: CalendarEvent;
  /** The first and last day within the week, from 0 to 6. */
  from: number;
  to: number;
  /** The row of the bar within the week, from 0. */
  lane: number;
}

/**
 * Assigns each event of a week a lane that it keeps on all of its days. On days with more events than `lanes`, the
 * last lane shows how many don't fit.
 */
export function layOutWeek(events: readonly CalendarEvent[], firstDay: Date, lanes: number) {
  /** The last occupied day of each lane. */
  const taken: number[] = [];
  const midnights = daysOf(firstDay, 'week').map((day) => day.getTime());
  const placeOf = (moment: number) => midnights.findLastIndex((midnight) => midnight <= moment);
  const bars = eventsIn(events, firstDay, 7)
    .map((event) => ({
      event,
      from: Math.max(0, placeOf(event.start.getTime())),
      to: placeOf(lastMomentOf(event)),
    }))
    .sort((a, b) => a.from - b.from || b.to - a.to)
    .map((bar): Bar => {
      const free = taken.findIndex((last) => last < bar.from);
      const lane = free < 0 ? taken.length : free;
      taken[lane] = bar.to;
      return { ...bar, lane };
    });

  const isFull = Array.from({ length: 7 }, (_, day) =>
    bars.some(({ from, to, lane }) => lane >= lanes && from <= day && day <= to),
  );
  const fits = ({ from, to, lane }: Bar) =>
    lane < lanes - 1 || (lane === lanes - 1 && !isFull.slice(from, to + 1).some(Boolean));
  const leftOut = bars.filter((bar) => !fits(bar));
  return {
    bars: bars.filter(fits),
    more: isFull.map((_, day) => leftOut.filter(({ from, to }) => from <= day && day <= to).length),
  };
}
