/*
 * Checks how layOutWeek assigns lanes and counts what doesn't fit. `draw` shortens each bar to its
 * text, first day, last day and lane.
 */
import { expect, test } from 'vitest';
import { layOutWeek } from './layOutWeek';

const SUNDAY = new Date(2027, 2, 14);
let id = 0;

/** Creates an event between two days of March, from noon to noon by default. */
const event = (from: number, to: number, [start, end] = [12, 12]) => ({
  id: ++id,
  text: `${from}–${to}`,
  allDay: false,
  start: new Date(2027, 2, from, start),
  end: new Date(2027, 2, to, end),
  color: '',
  room: { name: '' },
});

const draw = (events: ReturnType<typeof event>[], lanes: number) => {
  const { bars, more } = layOutWeek(events, SUNDAY, lanes);
  return { bars: bars.map(({ event: { text }, from, to, lane }) => [text, from, to, lane]), more };
};

test('events keep their lane on all days and are cut at the edges of the week', () => {
  // Lane 0 is free again after the 15th, so the event from the 16th reuses it. The one on the 21st
  // belongs to the next week.
  const week = [event(15, 16), event(10, 15), event(16, 30), event(17, 18, [20, 0]), event(21, 22)];
  expect(draw(week, 3)).toEqual({
    bars: [
      ['10–15', 0, 1, 0],
      ['15–16', 1, 2, 1],
      ['16–30', 2, 6, 0],
      // Ends at midnight, so it isn't part of the 18th.
      ['17–18', 3, 3, 1],
    ],
    more: [0, 0, 0, 0, 0, 0, 0],
  });
});

test("a full day counts the events that don't fit", () => {
  // Three events fall on the 15th. With two lanes, the second must show the count, so one bar
  // stays and two are counted.
  const week = [event(15, 15), event(15, 16), event(15, 15), event(16, 16)];
  expect(draw(week, 2)).toEqual({
    bars: [
      ['15–16', 1, 2, 0],
      ['16–16', 2, 2, 1],
    ],
    more: [0, 2, 0, 0, 0, 0, 0],
  });
});
