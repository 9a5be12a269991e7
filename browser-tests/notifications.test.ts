/*
 * Checks that notifications reach open pages, vanish along with access to their posts and pop up
 * in just one of several tabs. A colleague causes them through the server while the pages stay
 * open. An event sent before a page's socket is connected is lost, so the first and last tests
 * repeat the event until it is seen.
 */
import type { Page } from '@playwright/test';
import { colleague, expect, findRoom, test } from './fixtures';

test('a mention shows a notification on any page, which opens the post', async ({ signIn, platform }) => {
  const ines = await signIn('ines');
  await ines.addInitScript(() => {
    Notification.requestPermission = async () => {
      // Storage keeps the value across page loads, as the string "true" or "false". The ??=
      // records only the first request, so a later one can't hide that the first came without a
      // click.
      sessionStorage.askedByClick ??= navigator.userActivation.isActive;
      return 'default';
    };
  });
  await ines.goto('/');
  await expect(ines.getByRole('main').getByRole('link').first()).toBeVisible();

  const post = platform.database.one<{ id: number }>('SELECT max(id) AS id FROM posts WHERE room_id = 1');
  // A repeated comment can leave several notifications, hence first().
  const notice = ines.getByText('Greta Halloran mentioned you').first();
  await expect(async () => {
    // Events sent while the socket is connecting are missed.
    await colleague(platform, 'greta').comment(post?.id ?? 0, '<p>Is this yours, @ines?</p>');
    await expect(notice).toBeVisible({ timeout: 2000 });
  }).toPass();
  await notice.click();
  await expect(ines).toHaveURL(`/posts/${post?.id}`);
  // Permission for browser notifications is requested on a click, since some browsers ignore requests without one.
  expect(await ines.evaluate(() => sessionStorage.askedByClick)).toBe('true');
});

test('a notification disappears when the member loses access to its post', async ({ signIn, platform }) => {
  const ines = await signIn('ines');
  await ines.goto('/notifications');
  // Evaluated at each use, so it means whatever entry is on top at that moment.
  const newest = ines.getByRole('list', { name: 'Notifications' }).getByRole('link').first();
  await expect(newest).toBeVisible();
  const greta = colleague(platform, 'greta');
  const postId = await greta.publish('Budget');
  await expect(newest).toContainText('Budget');

  const roomId = findRoom(platform, 'Leadership');
  const folder = platform.database.one<{ id: number }>('SELECT id FROM folders WHERE room_id = ?', roomId);
  // Moves the post into a room that Ines isn't in, which has to remove the entry from her open
  // list.
  await greta.run('mutation ($input: UpdatePostInput!) { publishPost(input: $input) { id } }', {
    input: { postId, roomId, folderId: folder?.id },
  });
  await expect(newest).not.toContainText('Budget');

  // As a member of the room, Ines can be notified about the post again; the removal below then
  // tests the second way of losing access.
  await greta.run('mutation ($input: AddMembersToRoomInput!) { addMembersToRoom(input: $input) { id } }', {
    input: { roomId, userIds: [1] },
  });
  await greta.comment(postId, '<p>What do you think, @ines?</p>');
  await expect(newest).toContainText('Budget');
  await greta.run(
    'mutation ($input: RemoveMemberFromRoomInput!) { removeMemberFromRoom(input: $input) { id } }',
    { input: { roomId, userId: 1 } },
  );
  await expect(newest).not.toContainText('Budget');
});

test('of several open tabs, only the one that the member used last notifies them', async ({
  signIn,
  platform,
}) => {
  const ines = await signIn('ines');
  const greta = colleague(platform, 'greta');
  // Starts the count at zero, so that unread matches the number in the link's name.
  await colleague(platform, 'ines').run('mutation { markAllRead(input: { type: "notifications" }) }');
  let unread = 0;
  /** Repeats the notification, since it is missed while a socket connects or another tab closes. */
  const expectNotificationIn = (tab: Page, silentTab?: Page) =>
    expect(async () => {
      // Also counts failed attempts, because their posts add to the unread notifications too. The
      // new title keeps an attempt from being satisfied by an earlier notification.
      unread += 1;
      const title = `Tide ${unread}`;
      await greta.publish(title);
      await expect(tab.getByText(title, { exact: true })).toBeVisible({ timeout: 2000 });
      if (!silentTab) return;
      // The count arrives after the notification.
      await expect(silentTab.getByRole('link', { name: `Notifications ${unread} unread` })).toBeVisible();
      // Checks practically at once. With the usual timeout, a notification that was wrongly shown
      // could disappear in the meantime and go unnoticed.
      await expect(silentTab.getByText(title, { exact: true })).toHaveCount(0, { timeout: 1 });
    }).toPass();

  await ines.goto('/tasks');
  await expectNotificationIn(ines);
  // A page in the same context shares the session, so this is a second tab of the same member.
  const other = await ines.context().newPage();
  await other.goto('/tasks');
  await expectNotificationIn(other, ines);
  await other.close();
  await expectNotificationIn(ines);
});
