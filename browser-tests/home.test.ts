/*
 * Checks the home feed, the notification list and the highlights in a browser while other members
 * act at the same time. Where live updates matter, a member's page is open before a colleague
 * publishes or comments, so whatever changes on it has arrived by itself. Expected states double
 * as waiting points between the steps. Where the page can't show the outcome, a test polls the
 * database instead.
 */
import { range } from 'es-toolkit';
import { colleague, expect, firstPost, test } from './fixtures';

test('the home feed can be searched and limited to unread posts', async ({ signIn }) => {
  const ines = await signIn('ines');
  await ines.goto('/posts');
  const feed = ines.getByRole('main');
  const keyword = feed.getByRole('textbox', { name: 'Search' });
  await keyword.pressSequentially('regatta');
  await expect(ines).toHaveURL('/posts?q=regatta');
  await expect(firstPost(ines)).toContainText('Regatta');
  // Search and the unread filter exclude each other: the switch is hidden while `q` is set, and
  // the search box is hidden once `unread=1` is.
  await expect(feed.getByRole('switch', { name: 'Show only unread' })).toBeHidden();
  await keyword.fill('xylophone');
  await expect(feed.getByText('Try another word')).toBeVisible();

  // Clearing the search cancels the input that was typed last.
  await keyword.fill('xylophones');
  await feed.getByRole('button', { name: 'Clear' }).click();
  await expect(ines).toHaveURL('/posts');
  // The URL is already right here, so an assertion alone would pass at once. The pause gives a
  // delayed search for the last word time to come back, and then both the field and the URL are
  // checked.
  await ines.waitForTimeout(1000);
  await expect(keyword).toHaveValue('');
  await expect(ines).toHaveURL('/posts');

  await feed.getByRole('switch', { name: 'Show only unread' }).click();
  await expect(ines).toHaveURL('/posts?unread=1');
  await expect(keyword).toBeHidden();
  await expect(firstPost(ines)).toHaveAccessibleName(/Unread/);
  await feed.getByRole('button', { name: 'Mark all read' }).click();
  await expect(feed.getByText('You’re all caught up')).toBeVisible();
  await feed.getByRole('switch', { name: 'Show only unread' }).click();
  await expect(firstPost(ines)).not.toHaveAccessibleName(/Unread/);
  await expect(feed.getByRole('switch', { name: 'Show only unread' })).toBeHidden();
});

test('notifications arrive live, are counted, and are read together with their post', async ({
  signIn,
  platform,
}) => {
  const ines = await signIn('ines');
  // The device's clock may be wrong.
  await ines.clock.setFixedTime(Date.now() + 3_600_000);
  // The page loads with its clock 3,600,000 ms, one hour, ahead. Entries that arrive later must
  // still count as new.
  await ines.goto('/notifications');
  const notifications = ines.getByRole('list', { name: 'Notifications' });
  await expect(notifications).toBeVisible();
  // Starts from zero unread, so that the menu can be expected to say exactly "1 unread" further
  // down.
  await ines.getByRole('button', { name: 'Mark all read' }).click();
  await expect(ines.getByRole('button', { name: 'Mark all read' })).toBeHidden();
  await expect(notifications.getByRole('link', { name: 'Unread' })).toHaveCount(0);

  const greta = colleague(platform, 'greta');
  const postId = await greta.publish('Who has lost a hat?');
  await greta.comment(postId, '<p>Is this yours, @ines?</p>');
  // A locator is resolved again at each use, so this means whichever entry is on top at that
  // moment, not the hat post for good.
  const newest = notifications.getByRole('link').first();
  await expect(newest).toHaveAccessibleName(/lost a hat.*Unread/);
  await newest.click();
  await expect(ines).toHaveURL(`/notifications/posts/${postId}`);
  await expect(newest).not.toHaveAccessibleName(/Unread/);
  await expect(ines.getByRole('button', { name: 'Mark all read' })).toBeHidden();

  // A new notification about a post that was read before counts as unread, on any page.
  await ines.getByRole('tab', { name: 'Home' }).click();
  await greta.comment(postId, '<p>It is yours, @ines!</p>');
  const menu = ines.getByRole('navigation');
  await expect(menu.getByRole('link', { name: 'Notifications 1 unread' })).toBeVisible();
  await ines.getByRole('tab', { name: 'Notifications' }).click();
  await expect(newest).toHaveAccessibleName(/lost a hat.*Unread/);
  await newest.click();
  await expect(newest).not.toHaveAccessibleName(/Unread/);
  // Without `exact`, the name would also match "Notifications 1 unread" and the check would prove
  // nothing.
  await expect(menu.getByRole('link', { name: 'Notifications', exact: true })).toBeVisible();
  // A comment that arrives while its post is open counts as read, even if the response with the count is older.
  const isRead = ines.waitForResponse('**/graphql?op=GetPostComments');
  await greta.comment(postId, '<p>Fetch it at the pier, @ines!</p>');
  await isRead;
  // Sent as soon as the refetch caused by the previous comment is answered, so that this
  // notification can overlap with handling that answer.
  await colleague(platform, 'tomas').comment(postId, '<p>Or at the office, @ines!</p>');
  await expect(ines.getByText('Or at the office')).toBeVisible();
  const unread = 'SELECT id FROM notifications WHERE member_id = 1 AND NOT read';
  // The comment can be visible before the server has stored that it was read, hence the polling.
  await expect.poll(() => platform.database.all(unread)).toEqual([]);

  const mistake = await greta.publish('A mistake');
  await expect(newest).toHaveAccessibleName(/A mistake.*Unread/);
  await greta.run('mutation ($id: Int!) { deletePost(postId: $id) { id } }', { id: mistake });
  await expect(newest).not.toContainText('A mistake');
  await expect(menu.getByRole('link', { name: 'Notifications', exact: true })).toBeVisible();
});

test('an open thread is refetched only when the reader is notified, and once for several notifications', async ({
  signIn,
  platform,
}) => {
  const [greta, tomas] = [colleague(platform, 'greta'), colleague(platform, 'tomas')];
  await greta.comment(await greta.publish('Another post'), '<p>Have you seen this, @ines?</p>');
  const postId = await greta.publish('Who comes to the regatta?');
  await greta.comment(postId, '<p>I do</p>');
  const ines = await signIn('ines');
  await ines.goto(`/posts/${postId}`);
  await expect(ines.getByText('I do', { exact: true })).toBeVisible();
  // The mention in the other post guarantees a number here. Once it shows, the notification counts
  // have loaded, and only then does the counting of requests begin.
  await expect(ines.getByRole('link', { name: /^Notifications \d+ unread/ })).toBeVisible();

  let requests = 0;
  ines.on('request', (request) => {
    if (request.url().endsWith('op=GetPostComments')) requests += 1;
  });
  // These five comments mention nobody and should appear without a refetch. `range(5)` runs from 0
  // to 4, so "Guest 4" is the last.
  for (const number of range(5)) await tomas.comment(postId, `<p>Guest ${number}</p>`);
  await expect(ines.getByText('Guest 4')).toBeVisible();
  for (const number of range(5)) await greta.comment(postId, `<p>And you, @ines? ${number}</p>`);
  const unread = 'SELECT id FROM notifications WHERE member_id = 1 AND NOT read AND post_id = ?';
  await expect.poll(() => platform.database.all(unread, postId)).toEqual([]);
  // One refetch per comment would make 10 requests and one per mention 5. At most 3 pass.
  expect(requests).toBeLessThan(4);
});

// `from` is text to look for in the messages that the page sends. Holding back `connection_init`
// delays the whole conversation, while the other case lets the connection open and delays only
// what starts with the subscription.
for (const { what, from } of [
  { what: 'the socket has connected', from: 'connection_init' },
  { what: 'the page has subscribed', from: 'NotificationListHas' },
]) {
  test(`marking everything as read works before ${what}`, async ({ signIn }) => {
    const ines = await signIn('ines');
    // Recent enough that the list isn't refetched.
    await ines.clock.setFixedTime(Date.now());
    // The promise runs its callback immediately, so `goOn` is already the real `resolve` when the
    // route is installed.
    let goOn = () => {};
    const isLate = new Promise<void>((resolve) => {
      goOn = resolve;
    });
    // Has to be in place before the page opens its socket. Only messages to the server are handled
    // here; Playwright forwards the answers itself.
    await ines.routeWebSocket('**/graphql', (socket) => {
      const server = socket.connectToServer();
      let line = Promise.resolve();
      socket.onMessage((message) => {
        // `line` is a queue in which each message waits for the one before it. From the matching
        // message on, the queue hangs on `isLate` until `goOn` is called.
        if (String(message).includes(from)) line = isLate;
        line = line.then(() => server.send(message));
      });
    });
    await ines.goto('/notifications');
    const answer = ines.waitForResponse(/op=MarkAllRead/);
    const markAllRead = ines.getByRole('button', { name: 'Mark all read' });
    await markAllRead.click();
    await answer;
    // Released only after the mutation was answered, so the page can't have learned of the change
    // through the socket.
    goOn();
    await expect(markAllRead).toBeHidden();
    const notifications = ines.getByRole('list', { name: 'Notifications' });
    await expect(notifications.getByRole('link', { name: 'Unread' })).toHaveCount(0);
  });
}

test('members who prefer notifications start on that tab', async ({ signIn, platform }) => {
  const ines = await signIn('ines');
  await colleague(platform, 'ines').run(
    'mutation { setUserClientHomefeedSettings(input: { userId: 1, homefeedList: notificationList }) { id } }',
  );
  await ines.goto('/');
  await expect(ines.getByRole('tab', { name: 'Notifications' })).toHaveAttribute('aria-selected', 'true');
  await ines.getByRole('tab', { name: 'Home' }).click();
  await expect(firstPost(ines)).toBeVisible();
});

test('the highlights link to exactly the posts that they count', async ({ signIn }) => {
  const ines = await signIn('ines');
  for (const kind of ['policies to accept', 'open tickets for you', 'events to attend']) {
    await ines.goto('/');
    const highlight = ines.getByRole('button', { name: kind });
    // Reads the digits at the start of the label: "3 open tickets for you" would give 3.
    const count = Number.parseInt(await highlight.innerText(), 10);
    await highlight.click();
    await expect(ines.getByRole('list', { name: 'Results' }).getByRole('link')).toHaveCount(count);
  }
});
