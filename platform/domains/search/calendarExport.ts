/*
 * Turns event posts into links that open a calendar service with the event filled in, or into an
 * iCalendar file to download. Both routes first look up the viewer from the cookies, then load the
 * posts and convert them to plain texts and two moments. A moment is a compact string, either a
 * UTC time or a bare date, and the letter T in it is how later steps tell timed events from
 * all-day ones. A change to that format therefore affects the links and the file alike.
 */
import type { Hono, Context as RestContext } from 'hono';
import { getCookie } from 'hono/cookie';
import { now, type Platform } from '../../context';
import { viewerOf } from '../members/sessions';
import { plainText } from '../posts/content';
import { findPost } from '../posts/rights';
import type { Post } from '../posts/tables';
import { visibleRoom } from '../rooms/rights';
import { eventOf, findEvents } from './calendar';
import { dayIn } from './dayIn';

const DAY = 24 * 3600;
const YEAR = 365 * DAY;

/**
 * The event's data for external calendars. An all-day event has no times, and its end date is the day after its last
 * day.
 */
function entryOf(post: Post) {
  const event = eventOf(post);
  const { start, end } = momentsOf(event);
  return {
    title: plainText(post.title),
    details: plainText(event.description),
    location: event.location,
    start,
    end,
  };
}

/**
 * Timed events are given in UTC, so the creator's time zone matters only for all-day events, where
 * it decides which dates the timestamps fall on.
 */
function momentsOf({ allDay, startTimestamp, endTimestamp, creatorTimezone }: ReturnType<typeof eventOf>) {
  if (!allDay) return { start: utc(startTimestamp), end: utc(endTimestamp) };
  const toDay = (date: string) => date.replaceAll('-', '');
  // The last day is read back as midnight UTC and the next date is also taken in UTC, so a change
  // to or from daylight saving time can't shift it. An event that ends on 2027-03-09 for its
  // creator gets the end date 20270310.
  const lastDay = Date.parse(dayIn(creatorTimezone, endTimestamp)) / 1000;
  return {
    start: toDay(dayIn(creatorTimezone, startTimestamp)),
    end: toDay(dayIn('UTC', lastDay + DAY)),
  };
}

/** Formats a time such as 20270309T081500Z. */
const utc = (seconds: number) => new Date(seconds * 1000).toISOString().replace(/[-:]|\.\d+/g, '');

type Entry = ReturnType<typeof entryOf>;

/** The URL with which each calendar service creates an event. */
const CALENDARS: Record<string, (entry: Entry) => [address: string, query: Record<string, string>]> = {
  google: ({ title, details, location, start, end }) => [
    'https://calendar.google.com/calendar/render',
    { action: 'TEMPLATE', text: title, details, location, dates: `${start}/${end}` },
  ],
  outlook: ({ title, details, location, start, end }) => [
    'https://outlook.live.com/calendar/0/deeplink/compose',
    {
      path: '/calendar/action/compose',
      rru: 'addevent',
      subject: title,
      body: details,
      location,
      startdt: withDashes(start),
      enddt: withDashes(end),
      allday: String(!start.includes('T')),
    },
  ],
  yahoo: ({ title, details, location, start, end }) => [
    'https://calendar.yahoo.com/',
    {
      v: '60',
      title,
      desc: details,
      in_loc: location,
      st: start,
      et: end,
      ...(!start.includes('T') && { dur: 'allday' }),
    },
  ],
};

/**
 * Outlook gets the extended form: 20270309T081500Z becomes 2027-03-09T08:15:00Z. A bare date such
 * as 20270309 becomes 2027-03-09, because the second replacement finds no T.
 */
const withDashes = (moment: string) =>
  moment.replace(/^(\d{4})(\d\d)(\d\d)/, '$1-$2-$3').replace(/T(\d\d)(\d\d)/, 'T$1:$2:');

function icalendar(posts: readonly Post[], address: string) {
  const events = posts.flatMap((post) => {
    const { title, details, location, start, end } = entryOf(post);
    const kind = start.includes('T') ? '' : ';VALUE=DATE';
    // The UID depends only on the post and the host, so a later export of the same post has the
    // same UID and calendars can recognize the event. A post without an edit time is stamped with
    // its creation time.
    return [
      'BEGIN:VEVENT',
      `UID:post-${post.id}@${new URL(address).host}`,
      `DTSTAMP:${utc(post.edited || post.created)}`,
      `DTSTART${kind}:${start}`,
      `DTEND${kind}:${end}`,
      `SUMMARY:${escapeText(title)}`,
      `DESCRIPTION:${escapeText(details)}`,
      `LOCATION:${escapeText(location)}`,
      `URL:${address}/posts/${post.id}`,
      'END:VEVENT',
    ];
  });
  // The empty last item makes the file end with a line break, as each iCalendar line must.
  return [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Local platform//EN',
    ...events,
    'END:VCALENDAR',
    '',
  ].join('\r\n');
}

/** Escapes line breaks, which would start a new property. */
const escapeText = (text: string) => text.replace(/[\\;,]/g, '\\$&').replace(/\r?\n|\r/g, '\\n');

/** Exports events to external calendars. These URLs open in browser tabs, so the session comes from cookies. */
export function serveCalendars(app: Hono, platform: Platform) {
  // Passes the cookies under the header names that viewerOf reads. Without a viewer the result is
  // falsy, and both routes answer 401 before they load anything.
  const contextOf = (request: RestContext) => {
    const viewer = viewerOf(platform.database, {
      'x-zelto-session-key': getCookie(request, 'session_key'),
      'x-zelto-shared-key': getCookie(request, 'shared_key'),
    });
    return viewer && { ...platform, viewer };
  };
  const send = (request: RestContext, posts: readonly Post[]) =>
    request.body(icalendar(posts, platform.appOrigin), 200, {
      'content-type': 'text/calendar; charset=utf-8',
      'content-disposition': 'attachment; filename="events.ics"',
      'cache-control': 'no-store',
    });

  app.get('/ics_for_post/:id/events.json', (request) => {
    const context = contextOf(request);
    if (!context) return request.text('Please sign in to the app first.', 401);
    const post = findPost(context, Number(request.req.param('id')));
    // A post counts as an event if its stored fields mention a start time. A post that wasn't
    // found also ends here, since the optional chain yields undefined.
    if (!post?.fields.includes('start_datetime') || post.deleted)
      return request.text('Event not found.', 404);
    // Without a `cal` parameter no link builder is found, and the event is sent as a file instead.
    const toAddress = CALENDARS[request.req.query('cal') ?? ''];
    if (!toAddress) return send(request, [post]);
    const [address, query] = toAddress(entryOf(post));
    return request.redirect(`${address}?${new URLSearchParams(query)}`);
  });

  app.get('/loops/:id/calendars.ics', (request) => {
    const context = contextOf(request);
    if (!context) return request.text('Please sign in to the app first.', 401);
    const room = visibleRoom(context, Number(request.req.param('id')));
    if (!room) return request.text('You don’t have access to this room.', 403);
    const time = now();
    // Limits the export to events from 365 days ago to 1825 days ahead.
    return send(request, findEvents(context, { start: time - YEAR, end: time + 5 * YEAR, roomId: room.id }));
  });
}
