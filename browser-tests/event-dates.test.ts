/*
 * Creates and edits events as members in different time zones and checks the dates they see. The
 * table of cases feeds one test, in which the author enters an event in one zone and the reader
 * opens it in another, looks at post, list and calendar link, and then saves an unrelated change.
 * A separate test lets two members edit one event at once and expects both changes to survive.
 */
import type { Page } from '@playwright/test';
import { expect, publishPost, test } from './fixtures';

/**
 * Greta creates events in this room and Tomas edits them, so both need access to it in the sample
 * data.
 */
const EVENTS_ROOM = 13;

/** Selects a time in the time picker below a date. */
async function pickTime(member: Page, field: number, time: string) {
  await member.locator('button.date-input').nth(field).click();
  const wheels = member.getByRole('dialog', { name: 'Choose time' });
  // "01:30 AM" splits into "01", "30" and "AM", which go to the first, second and third wheel.
  for (const [wheel, part] of time.split(/[: ]/).entries())
    await wheels.getByRole('listbox').nth(wheel).getByText(part, { exact: true }).click();
  await member.keyboard.press('Escape');
  // The next call looks for the dialog by the same name, so this one has to be gone first.
  await expect(wheels).toBeHidden();
}

/**
 * Start and end are in the author's zone, and a missing time means an all-day event. The page
 * shows the reader's time, while the row keeps the author's. In the first case 01:30 in Berlin is
 * 00:30 UTC, but 03:30 falls after the clocks change and is 01:30 UTC, so the event lasts one
 * hour: 8:30 to 9:30 PM in New York, a day earlier. All-day dates never shift, and their calendar
 * range ends on the day after the last: 1 February gives 20280202.
 */
const cases = [
  {
    name: 'when daylight saving time starts for its author',
    author: 'Europe/Berlin',
    start: ['03/28/2027', '01:30 AM'],
    end: ['03/28/2027', '03:30 AM'],
    reader: 'America/New_York',
    page: /27, March 2027\s*8:30 PM - 9:30 PM EDT/,
    row: '28 Mar, 2027 1:30 AM GMT+1',
    calendar: '20270328T003000Z/20270328T013000Z',
  },
  {
    name: 'across the end of a year',
    author: 'America/New_York',
    start: ['12/31/2027', '10:00 PM'],
    end: ['01/01/2028', '01:00 AM'],
    reader: 'Europe/Berlin',
    page: /01, January 2028\s*4:00 AM - 7:00 AM GMT\+1/,
    row: '31 Dec, 2027 10:00 PM EST',
    calendar: '20280101T030000Z/20280101T060000Z',
  },
  {
    name: 'for an all-day event across two months and a reader a day behind',
    author: 'Pacific/Auckland',
    start: ['01/31/2028'],
    end: ['02/01/2028'],
    reader: 'Pacific/Honolulu',
    page: /31, January 2028\s*to\s*01, February 2028/,
    row: '31 Jan, 2028',
    calendar: '20280131/20280202',
  },
  {
    name: 'when daylight saving time ends for its author and the reader is far ahead',
    author: 'America/New_York',
    start: ['11/07/2027'],
    end: ['11/07/2027'],
    reader: 'Asia/Tokyo',
    page: /07, November 2027(?!\s*to)/,
    row: '7 Nov, 2027',
    calendar: '20271107/20271108',
  },
];

for (const { name, author, start, end, reader, page, row, calendar } of cases) {
  test(`an event shows the right date in the list, post and calendar ${name}`, async ({ signIn }) => {
    const [greta, tomas] = [
      await signIn('greta', { timezoneId: author }),
      await signIn('tomas', { timezoneId: reader }),
    ];
    await greta.goto(`/rooms/${EVENTS_ROOM}`);
    await greta.getByRole('button', { name: 'New post' }).click();
    const composer = greta.locator('#right-drawer');
    await composer.getByLabel('Folder', { exact: true }).click();
    await greta.getByRole('option', { name: 'Events', exact: true }).click();
    await composer.getByLabel('Title').fill('Lantern night');
    if (!start[1]) await composer.getByLabel('All Day Event').click();
    // The label names the author's zone, so filling the field by it also checks that the composer
    // shows the right one.
    await composer.getByLabel(`Event Date (${author})`).fill(start[0] ?? '');
    if (start[1]) await pickTime(greta, 0, start[1]);
    await composer.getByRole('textbox', { name: 'to', exact: true }).fill(end[0] ?? '');
    if (end[1]) await pickTime(greta, 1, end[1]);
    await publishPost(composer);
    await expect(greta.getByRole('heading', { name: 'Lantern night' })).toBeVisible();

    await tomas.goto(greta.url());
    await expect(tomas.getByRole('article')).toContainText(page);
    await expect(tomas.getByRole('list', { name: 'Posts' })).toContainText(row);
    const postId = tomas.url().split('/').pop();
    // Without following the redirect, the test can read the calendar link from its Location header
    // and needn't contact the calendar service.
    const link = await tomas.request.get(`/ics_for_post/${postId}/events.json?cal=google`, {
      maxRedirects: 0,
    });
    expect(new URL(link.headers().location ?? '').searchParams.get('dates')).toBe(calendar);

    // Editing another part of the event in a different time zone keeps its time.
    await tomas.getByRole('button', { name: 'Edit', exact: true }).first().click();
    await tomas.getByLabel('Prevent cancellations').click();
    await tomas.getByRole('button', { name: 'Publish changes' }).click();
    // The button disappears when the edit is done; the link is only worth comparing after that.
    await expect(tomas.getByRole('button', { name: 'Publish changes' })).toBeHidden();
    await expect(tomas.getByRole('article')).toContainText(page);
    const sameLink = await tomas.request.get(`/ics_for_post/${postId}/events.json?cal=google`, {
      maxRedirects: 0,
    });
    expect(sameLink.headers().location).toBe(link.headers().location);
  });
}

test('two members can edit different parts of an event without losing either change', async ({ signIn }) => {
  const [greta, tomas] = [await signIn('greta'), await signIn('tomas')];
  await greta.goto(`/rooms/${EVENTS_ROOM}`);
  await greta.getByRole('link', { name: /Open day at the boatyard/ }).click();
  await tomas.goto(greta.url());
  // Both open the form before either publishes, so both start from the same version.
  for (const member of [greta, tomas])
    await member.getByRole('button', { name: 'Edit', exact: true }).first().click();
  await greta.getByLabel('Prevent cancellations').click();

  // The end follows the start until the member sets it.
  const [start, end] = [
    tomas.getByLabel('Event Date'),
    tomas.getByRole('textbox', { name: 'to', exact: true }),
  ];
  await start.fill('02/17/2099');
  await expect(end).toHaveValue('02/17/2099');
  // Moving the start back must pull the end along as well, not only moving it forward.
  await start.fill('02/10/2099');
  await expect(end).toHaveValue('02/10/2099');
  // Once set by hand, the end stays on the 5th when the start moves to the 4th. For a moment it
  // lies before the start, which is still the 10th.
  await end.fill('02/05/2099');
  await start.fill('02/04/2099');
  await expect(end).toHaveValue('02/05/2099');
  const publish = (member: Page) => member.getByRole('button', { name: 'Publish changes' }).click();
  await publish(tomas);

  // Greta's open form has to take over the new date before she publishes; otherwise her save could
  // bring the old one back.
  await expect(greta.getByLabel('Event Date')).toHaveValue('02/04/2099');
  await publish(greta);
  for (const member of [greta, tomas]) await expect(member.getByText('04, February 2099')).toBeVisible();
  await greta.getByRole('button', { name: 'Edit', exact: true }).first().click();
  await expect(greta.getByLabel('Prevent cancellations')).toBeChecked();
});
