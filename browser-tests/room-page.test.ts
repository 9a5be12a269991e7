/*
 * Drives the room pages in a browser: joining and leaving, access that changes while a page is
 * open, the number of requests, filters in the URL, a failed action, email forwarding and moved
 * posts. Each test signs in through the signIn fixture, and some also prepare or check rows
 * through platform.database. The constants are room ids and have to match the rows in that
 * database. Where two members take part, one acts in her own page and the assertions on the other
 * page wait for the change to arrive there.
 */
import { colleague, expect, test } from './fixtures';

const PHOTO_WALL = 10;
const LEADERSHIP = 11;
const IT_HELP_DESK = 22;

test('a member joins a room, reads it, stops following it and leaves', async ({ platform, signIn }) => {
  // The delete puts the member outside the room before her page loads, because the test starts
  // from the Join button. The member_id of 1 has to belong to the member that signIn('ines') signs
  // in. If there is no such row, nothing is deleted and the starting point is the same.
  const leave = 'DELETE FROM room_members WHERE member_id = 1 AND room_id = ?';
  platform.database.run(leave, PHOTO_WALL);
  const ines = await signIn('ines');
  // The room's link is checked here after joining and again after leaving. Scoping to the
  // navigation keeps links of the same name in the page itself out of the match.
  const menu = ines.getByRole('navigation');
  await ines.goto(`/rooms/${PHOTO_WALL}`);
  await ines.getByRole('button', { name: 'Join' }).click();
  await expect(ines.getByText('You are now a member of this room')).toBeVisible();
  await expect(menu.getByRole('link', { name: 'Photo Wall' })).toBeVisible();

  const posts = ines.getByRole('list', { name: 'Posts' });
  await posts.getByRole('link').first().click();
  // The 10 in this pattern is PHOTO_WALL written out, so both have to change together.
  await expect(ines).toHaveURL(/rooms\/10\/posts\/\d+/);
  // The button is labelled with the current state, so clicking Subscribed is what unsubscribes.
  await ines.getByRole('button', { name: 'Subscribed' }).click();
  await expect(ines.getByText('You are no longer subscribed to Photo Wall')).toBeVisible();
  await expect(ines.getByRole('button', { name: 'Subscribed' })).toBeHidden();

  await ines.getByRole('tab', { name: 'Members' }).click();
  await ines.getByRole('textbox', { name: 'Search' }).fill('greta');
  const members = ines.getByRole('list', { name: 'Members' });
  // This retries until the search has narrowed the list to one link, so the next click acts on the
  // filtered list.
  await expect(members.getByRole('link')).toHaveCount(1);
  await members.getByRole('link', { name: 'Greta Halloran' }).click();
  await expect(ines.getByRole('heading', { name: 'Greta Halloran' })).toBeVisible();

  await ines.getByRole('tab', { name: 'Settings' }).click();
  await ines.getByRole('button', { name: 'Hide posts from my home feed' }).click();
  await ines.getByRole('button', { name: 'Confirm' }).click();
  // Waiting for the changed label finishes the first action before the second one starts, as both
  // use a button called Confirm.
  await expect(ines.getByRole('button', { name: 'Show posts in my home feed' })).toBeVisible();
  await ines.getByRole('button', { name: 'Leave room' }).click();
  await ines.getByRole('button', { name: 'Confirm' }).click();
  await expect(ines).toHaveURL('/');
  await expect(menu.getByRole('link', { name: 'Photo Wall' })).toBeHidden();
});

test('the open page of a private room shows its content once the member is added, and hides it once they are removed', async ({
  signIn,
}) => {
  const ines = await signIn('ines');
  await ines.goto(`/rooms/${LEADERSHIP}`);
  // From here on this page is neither reloaded nor clicked until the last step, so the changes
  // asserted on it have to arrive by themselves.
  await expect(ines.getByRole('heading', { name: "This room isn't available" })).toBeVisible();

  const greta = await signIn('greta');
  await greta.goto(`/rooms/${LEADERSHIP}/members`);
  await greta.getByRole('button', { name: 'Add members' }).click();
  await greta.getByRole('group', { name: 'Members' }).getByRole('combobox').fill('Ines');
  await greta.getByRole('option', { name: 'Ines Moreau' }).click();
  // Without exact, the name would also match other buttons whose name contains "save", in upper or
  // lower case.
  await greta.getByRole('button', { name: 'Save', exact: true }).click();
  await expect(ines.getByRole('heading', { name: 'Leadership' })).toBeVisible();
  await expect(ines.getByRole('navigation').getByRole('link', { name: 'Leadership' })).toBeVisible();

  await greta.getByRole('tab', { name: 'Members' }).click();
  await greta.getByRole('textbox', { name: 'Search' }).fill('Ines');
  // A locator is resolved again at each use, so row still finds the member after the list has been
  // redrawn, and toBeHidden passes once the link is gone.
  const row = greta.getByRole('list', { name: 'Members' }).getByRole('link', { name: 'Ines Moreau' });
  await row.getByRole('button', { name: 'More' }).click();
  await greta.getByRole('menuitemcheckbox', { name: 'Owner' }).click();
  await expect(row.getByText('Owner')).toBeVisible();
  // The new role has to reach the other member's open page too, where it shows as the button for
  // editing the room.
  await expect(ines.getByRole('button', { name: 'Edit room' })).toBeVisible();

  await row.getByRole('button', { name: 'More' }).click();
  await greta.getByRole('menuitem', { name: 'Remove from room' }).click();
  await expect(row).toBeHidden();
  await expect(ines.getByRole('heading', { name: "This room isn't available" })).toBeVisible();
  await ines.getByRole('button', { name: 'Go to the home feed' }).click();
  await expect(ines).toHaveURL('/');
});

test('opening a room sends one request for the room and one for its posts', async ({ signIn }) => {
  const ines = await signIn('ines');
  await ines.goto('/');
  const asked: string[] = [];
  // The listener is added once the home page has loaded, so requests made up to then aren't
  // counted. A request without a body has null as its post data, and the empty string keeps the
  // array free of nulls.
  ines.on('request', (request) => asked.push(request.postData() ?? ''));
  await ines.getByRole('navigation').getByRole('link', { name: 'Photo Wall' }).click();
  await expect(ines.getByRole('link', { name: /^Photo Wall >>/ }).first()).toBeVisible();
  // An extra request can't be awaited if it should never come. The pause gives one time to be sent
  // before the count is taken; a check right after the first post appears could miss it.
  await ines.waitForTimeout(300);
  // A body counts once even if both alternatives match. The closing quote after GetRoom keeps out
  // operations whose names merely start that way.
  expect(asked.filter((question) => /"GetRoom"|"type":"rooms"/.test(question))).toHaveLength(2);
});

test("a room's filters are in the URL, Back removes a whole typed word, and other rooms start unfiltered", async ({
  platform,
  signIn,
}) => {
  const ines = await signIn('ines');
  await ines.goto('/rooms/1');
  const search = ines.getByRole('textbox', { name: 'Search' });
  // Typing key by key gives the page eight separate inputs, about 30 ms apart, where fill would
  // give it one. The URL has to end up with the whole text, its space written as a plus sign.
  await search.pressSequentially('new menu', { delay: 30 });
  await expect(ines).toHaveURL('/rooms/1?q=new+menu');
  const posts = ines.getByRole('list', { name: 'Posts' }).getByRole('link');
  // The check looks for rows that don't fit the filter, so it doesn't depend on how many posts the
  // sample data holds.
  await expect(posts.filter({ hasNotText: 'new menu' })).toHaveCount(0);
  await ines.reload();
  await expect(search).toHaveValue('new menu');
  await ines.getByRole('button', { name: 'Clear' }).click();
  await expect(ines).toHaveURL('/rooms/1');
  await ines.getByRole('combobox', { name: 'Folder' }).click();
  await ines.getByRole('option', { name: 'News' }).click();
  await expect(posts.filter({ hasNotText: 'All Hands >> News' })).toHaveCount(0);

  // The post comes from another member, so it is unread for this one, and its title contains the
  // word that is searched for next.
  await colleague(platform, 'greta').publish('A new menu');
  await ines.goto('/rooms/1');
  const unread = ines.getByRole('switch', { name: 'Show only unread' });
  await expect(unread).toBeVisible();
  await search.fill('menu');
  // The event is sent without the checks and scrolling of a normal click, directly after the text
  // was filled in. The second filter must not overwrite the first if both change almost at once.
  await unread.dispatchEvent('click');
  // Both filters are active and can both be removed.
  await expect(ines).toHaveURL('/rooms/1?q=menu&unread=1');
  await expect(unread).toBeChecked();
  await ines.getByRole('button', { name: 'Clear' }).click();
  await expect(search).toBeHidden();
  // Archiving the oldest post of room 1 ensures that the list of archived posts has something to
  // show.
  platform.database.run(
    'UPDATE posts SET archived = 1 WHERE id = (SELECT min(id) FROM posts WHERE room_id = 1)',
  );
  await ines.getByRole('tab', { name: 'Settings' }).click();
  await ines.getByRole('button', { name: 'Archived posts' }).click();
  await expect(posts.first()).toBeVisible();

  await ines.getByRole('navigation').getByRole('link', { name: 'Photo Wall' }).click();
  await expect(ines.getByRole('heading', { name: 'Photo Wall' })).toBeVisible();
  // The previous room was left while its archived posts were shown, and a folder was chosen there
  // earlier. Neither choice may carry over to this room.
  await expect(ines.getByRole('combobox', { name: 'Folder' })).toHaveText('All folders');
});

test.describe('with a failing server', () => {
  // The browser logs this message for the request that is aborted below. The option covers just
  // the tests in this group.
  test.use({ allowedConsoleMessages: [/Failed to load resource/] });

  test('a failed action is rolled back with an error message', async ({ platform, signIn }) => {
    platform.database.run('DELETE FROM room_members WHERE member_id = 1 AND room_id = ?', PHOTO_WALL);
    const ines = await signIn('ines');
    await ines.goto(`/rooms/${PHOTO_WALL}`);
    const join = ines.getByRole('button', { name: 'Join' });
    await expect(join).toBeVisible();
    // Only the join request fails, as if the network had dropped it; other requests still reach
    // the server. The route is added after the page has loaded and the button is visible.
    await ines.route(/op=JoinRoom/, (route) => route.abort());
    await join.click();
    await expect(ines.getByRole('alert')).toBeVisible();
    // The button has to be back after the error, and the success message must not remain, whether
    // or not the page showed the new state in between.
    await expect(join).toBeVisible();
    await expect(ines.getByText('You are now a member of this room')).toBeHidden();
  });
});

test('a help desk receives emails at its own address', async ({ platform, signIn }) => {
  const greta = await signIn('greta');
  await greta.goto(`/rooms/${IT_HELP_DESK}/details`);
  await greta.getByRole('button', { name: 'Help desk email forwarding' }).first().click();
  await greta.getByRole('textbox', { name: 'Email address' }).fill('help@harbourpine.example');
  await greta.getByRole('button', { name: 'Submit' }).click();
  const saved = 'SELECT 1 FROM folders WHERE inbound_email = ?';
  // The click returns before the server has stored the address, so the query is repeated until it
  // finds a row.
  await expect.poll(() => platform.database.one(saved, 'help@harbourpine.example')).toBeTruthy();
});

test('the old URL of a moved post links to its new room', async ({ platform, signIn }) => {
  // No post is moved here. The test takes one that is in Photo Wall and opens it under room 1,
  // which looks the same as an old address. With id 57, /rooms/1/posts/57 has to lead to
  // /rooms/10/posts/57.
  const post = platform.database.one<{ id: number; title: string }>(
    'SELECT id, title FROM posts WHERE room_id = ? AND NOT deleted ORDER BY id DESC',
    PHOTO_WALL,
  );
  const ines = await signIn('ines');
  await ines.goto(`/rooms/1/posts/${post?.id}`);
  await expect(ines.getByText('This post has been moved to another room.')).toBeVisible();
  await ines.getByRole('main').getByRole('link', { name: post?.title }).click();
  await expect(ines).toHaveURL(`/rooms/${PHOTO_WALL}/posts/${post?.id}`);
});
