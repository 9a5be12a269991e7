/*
 * Covers the calendar of all rooms and that of a single room: recovery from a failed request, the
 * event dialog, the chosen view and the first month. Requests are intercepted or watched to cause
 * the failure and to see which month is asked for. The clock is fixed in the last test only.
 */
import { expect, findRoom, test } from './fixtures';

// The browser logs this for the 502 responses that the first test produces.
test.use({ allowedConsoleMessages: [/Failed to load resource/] });

test('a month that failed to load shows an error and recovers; its events open in a dialog', async ({
  signIn,
}) => {
  const ines = await signIn('ines');
  let isDown = true;
  await ines.route('**/graphql?op=SearchForEvents', (route) =>
    isDown ? route.fulfill({ status: 502 }) : route.continue(),
  );
  await ines.goto('/calendar');
  await expect(ines.getByRole('button', { name: 'Try again' })).toBeVisible();
  isDown = false;
  const events = ines.getByRole('main').locator('button[title]');
  await expect(events.nth(2)).toBeVisible();
  await expect(ines.getByRole('button', { name: 'Try again' })).toBeHidden();

  await ines.getByRole('button', { name: 'Next page' }).click();
  // The following month may still load and extend the page.
  await expect(ines.getByText('Loading more events')).toBeHidden();
  const month = await ines.getByRole('main').getByRole('heading').first().innerText();
  const event = events.filter({ hasText: /./ }).first();
  const title = await event.innerText();
  // Some members double-click everything. The second click must not reach the dialog.
  await event.dblclick();
  await expect(ines.getByRole('dialog').getByRole('heading', { name: title })).toBeVisible();
  await ines.keyboard.press('Escape');
  await expect(ines.getByRole('heading', { name: month })).toBeVisible();
});

test("a room's calendar shows only its events, in the view that the administrators have chosen", async ({
  signIn,
  platform,
}) => {
  const room = findRoom(platform, 'Sports & Outings');
  const ines = await signIn('ines');
  await ines.goto(`/rooms/${room}?page=events`);
  await expect(ines.getByRole('tab', { name: 'Week' })).toHaveAttribute('aria-selected', 'true');
  await expect(ines.getByRole('button', { name: 'Outlook/Apple Calendar' })).toBeVisible();
  await ines.getByRole('tab', { name: 'List' }).click();
  const rooms = ines.getByRole('button').filter({ hasText: /AM|PM|All day/ });
  // Waiting for a first event matters, because the count of 0 below would also hold for an empty
  // list.
  await expect(rooms.first()).toContainText('Sports & Outings');
  await expect(rooms.filter({ hasNotText: 'Sports & Outings' })).toHaveCount(0);
});

test("the calendar opens on the current month in the member's time zone", async ({ signIn }) => {
  const now = new Date();
  const nextMonth = new Date(Date.UTC(now.getUTCFullYear(), now.getUTCMonth() + 1));
  const ines = await signIn('ines', { timezoneId: 'Asia/Kolkata' });
  // One hour before the month ends in UTC, it has already ended in Kolkata, which is 5:30 ahead.
  // If the test runs in May, the clock shows 31 May 23:00 UTC, which is 1 June 04:30 there, so the
  // request must contain month 6. In December, Date.UTC rolls over to January of the next year.
  await ines.clock.setFixedTime(nextMonth.getTime() - 3_600_000);
  const monthYear = `${nextMonth.getUTCMonth() + 1}-${nextMonth.getUTCFullYear()}`;
  const request = ines.waitForRequest((asked) => asked.postData()?.includes(`"${monthYear}"`) ?? false);
  await ines.goto('/calendar');
  await request;
});
