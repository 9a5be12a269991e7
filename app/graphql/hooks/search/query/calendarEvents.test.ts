/*
 * Tests the dates of all-day events, the merging of monthly responses and their conversion for the
 * calendar. `mergeEvents` works as a reducer over responses, and `toCalendar` turns its result
 * into events and coloured rooms.
 */
import { getDayRelativeToYourTimezone } from 'app/_helpers/getDayRelativeToYourTimezone';
import { expect, test } from 'vitest';
import { mergeEvents, toCalendar } from './calendarEvents';

/**
 * Timestamps are in seconds, while `Date.parse` gives milliseconds.
 */
const at = (time: string) => Date.parse(time) / 1000;

// 05:00 UTC is midnight in Bogota, so the event is on 4 March. In Berlin, midnight is 22:00 UTC in
// July but 23:00 in December.
test.each([
  ['2026-03-04T05:00:00Z', 'America/Bogota', new Date(2026, 2, 4)],
  ['2026-03-03T23:00:00Z', 'America/Bogota', new Date(2026, 2, 3)],
  // After a daylight saving change, whatever today's offset is.
  ['2026-07-03T22:00:00Z', 'Europe/Berlin', new Date(2026, 6, 4)],
  ['2026-12-03T23:00:00Z', 'Europe/Berlin', new Date(2026, 11, 4)],
  ['2026-03-03T23:00:00Z', 'Nowhere/Land', new Date(2026, 2, 3)],
])('an all-day event that starts at %s in the time zone %s keeps its date', (time, zone, day) => {
  expect(getDayRelativeToYourTimezone(at(time), zone)).toEqual(day);
});

const event = (id: number, roomId: number, startTimestamp = 0) => ({
  __typename: 'CalendarEvent' as const,
  id,
  text: `Event ${id}`,
  allDay: false,
  startTimestamp,
  endTimestamp: 0,
  creatorTimezone: null,
  description: '',
  room: { __typename: 'Room' as const, id: roomId, name: `Room ${roomId}` },
});

test('loading a month keeps the others, and removes events that no longer exist from all of them', () => {
  const renamed = { ...event(2, 6), room: { __typename: 'Room' as const, id: 6, name: 'The Pier' } };
  // `asked` decides which response is newer, not the arrival: 3 comes after 4 and is ignored.
  // Event 1 is missing from the newest March, so April loses it too. Event 4 had moved to April
  // and stays.
  const loaded = [
    { request: 'march', events: [event(1, 5), event(2, 6), event(4, 6)], asked: 1 },
    // The last one has been moved since.
    { request: 'april', events: [event(3, 5), event(1, 5), event(4, 6, 100)], asked: 2 },
    { request: 'march', events: [renamed], asked: 4 },
    // These responses arrive late.
    { request: 'march', events: [event(1, 5), event(2, 6)], asked: 3 },
    { request: 'april', events: [event(1, 5)], asked: 0 },
  ].reduce(mergeEvents, { responses: [], rooms: [] });
  // One colour for two rooms, so it is used twice.
  const { allEvents, eventRooms } = toCalendar(loaded, ['red']);
  expect(allEvents.map(({ id }) => id)).toEqual([2, 3, 4]);
  expect(eventRooms).toMatchObject([
    { name: 'Room 5', color: 'red' },
    { name: 'The Pier', color: 'red' },
  ]);
});

test('an event without a room and an end is shown, but not one without a day', () => {
  const events = [
    Object.assign(event(1, 5, 3600), { room: null, endTimestamp: null }),
    Object.assign(event(2, 5), { startTimestamp: null }),
  ];
  // Event 1 ends when it starts, 3600 seconds being 3600_000 ms. Event 2 has no start and is
  // dropped.
  const loaded = mergeEvents({ responses: [], rooms: [] }, { request: 'march', events, asked: 1 });
  expect(toCalendar(loaded, []).allEvents).toMatchObject([{ id: 1, end: new Date(3600_000) }]);
});
