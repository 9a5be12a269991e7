/*
 * Exercises creating and editing rooms in the browser, by direct requests and through settings
 * written to the database. Many tests cause trouble on purpose, with aborted or failing requests,
 * lost responses, or two members changing the same room, and then compare the pages with the
 * stored rows. They lean on seeded data: member 1 is ines, and room 1 is the room that gets
 * edited. Routes limited to one use let the first attempt fail and the next one through, so the
 * order in which they are set up matters.
 */
import type { Page } from '@playwright/test';
import { colleague, expect, findPost, publishPost, test } from './fixtures';
import { loseResponse } from './slowNetwork';

// The browser logs this message for the requests that the tests abort or answer with status 500.
test.use({ allowedConsoleMessages: [/Failed to load resource/] });

const button = (member: Page, name: string) => member.getByRole('button', { name, exact: true });

/** Selects an entry in a picker of the group. It shows results once typing has paused. */
async function invite(member: Page, group: string, text: string, option = text) {
  const picker = member.getByRole('group', { name: group }).getByRole('combobox');
  await picker.fill(text);
  await member.getByRole('option', { name: option }).click();
}

/**
 * Limited to the navigation, so the room's name elsewhere on the page doesn't count.
 */
const menuOf = (member: Page) => member.getByRole('navigation').getByRole('link', { name: 'Harbour choir' });

test('a room can be created with the keyboard, survives a rejected save, and everybody invited finds it in their menu', async ({
  signIn,
  platform,
  browser,
}) => {
  const { database } = platform;
  // Leaves tomas as the sole member of group 4. He isn't invited by name below, so he can find the
  // room only through the group "Night Shift".
  database.run('DELETE FROM group_members WHERE group_id = 4');
  database.run("INSERT INTO group_members SELECT 4, id FROM members WHERE username = 'tomas'");
  const [ines, tomas] = [await signIn('ines'), await signIn('tomas')];
  // This page is open before the room exists and isn't reloaded, so its menu has to pick up the
  // new room by itself.
  await tomas.goto('/');
  await ines.goto('/');
  // The home page should finish loading first. A matching request of its own would use up the
  // single abort below.
  await expect(ines.getByRole('list', { name: 'Posts' })).toBeVisible();
  // The request of the wizard's own store fails.
  await ines.route('**/app_settings.json', (route) => route.abort(), { times: 1 });
  // press focuses the control itself, so these steps prove that the controls react to keys, not
  // that Tab reaches them.
  await ines.getByRole('button', { name: 'Create room' }).first().press('Enter');
  await ines.getByRole('button', { name: /^Discussion/ }).press('Enter');
  await ines.getByLabel('Room name').fill('Harbour choir');
  await button(ines, 'Continue >>').press('Enter');
  await button(ines, 'Add folder').press('Enter');
  // Typing goes to whatever has the focus, so this works only if adding a folder moves the focus
  // to its name.
  await ines.keyboard.type('Concerts');
  await button(ines, 'Continue >>').press('Enter');
  await ines.getByLabel('No comments').press('Space');
  await button(ines, 'Continue >>').press('Enter');
  await invite(ines, 'Members', 'Night Shift');
  await invite(ines, 'Members', 'ada@choir.example', 'Add "ada@choir.example"');
  await invite(ines, 'Members', 'ben@choir.example', 'Add "ben@choir.example"');
  // Names that were typed but not selected must not be dropped silently.
  const picker = ines.getByRole('group', { name: 'Members' }).getByRole('combobox');
  await picker.fill('Greta');
  await button(ines, 'Save').press('Enter');
  // The focus returns to the unfinished name instead of the room being saved without it.
  await expect(picker).toBeFocused();
  // A complete email address is accepted without being selected.
  await picker.fill('cleo@choir.example');

  // Fails one save. Set up after the attempt with the unfinished name, so that this one is meant.
  await ines.route('**/loops.json', (route) => route.fulfill({ status: 500 }), { times: 1 });
  const sent = ines.waitForRequest('**/loops.json');
  await button(ines, 'Save').press('Enter');
  // Nobody was chosen as administrator, so the wizard has to enter the creator, member 1, by
  // itself.
  expect((await sent).postDataJSON()).toMatchObject({ admins: { user_ids: '1' } });
  await expect(ines.getByText('Something went wrong. Please try again.')).toBeVisible();
  // Keeping the focus on the button lets someone on a keyboard try again at once.
  await expect(button(ines, 'Save')).toBeFocused();
  // Going back and forth shows that the rejected save cost neither the settings nor the invited
  // members.
  await button(ines, '<< Back').press('Enter');
  await expect(ines.getByLabel('No comments')).toBeChecked();
  await button(ines, 'Continue >>').press('Enter');
  await expect(ines.getByRole('group', { name: 'Members' })).toContainText('ben@choir.example');

  // The response is lost, so the member clicks again.
  await loseResponse(ines, '**/loops.json');
  await button(ines, 'Save').press('Enter');
  await expect(button(ines, 'Save')).toBeVisible();
  await button(ines, 'Save').press('Enter');
  await expect(ines).toHaveURL(/rooms\/\d+$/);
  // The save whose response was lost and the repeated one must together leave a single room.
  expect(database.all("SELECT 1 FROM rooms WHERE name = 'Harbour choir'")).toHaveLength(1);
  await expect(menuOf(ines)).toBeVisible();
  await expect(menuOf(tomas)).toBeVisible();

  const mails = database.all<{ link: string }>(
    "SELECT link FROM mails WHERE recipient LIKE '%@choir.example' AND link LIKE '%pw_token%'",
  );
  // One mail each for ada, ben and cleo: the address that was merely typed counts, and the
  // repeated save invites nobody twice.
  expect(mails).toHaveLength(3);
  // A new context shares no cookies with ines, so the guest arrives without a session.
  const ada = await (await browser.newContext({ viewport: { width: 1400, height: 900 } })).newPage();
  // The query sets no order, so this may be the link of any of the three guests. The steps are the
  // same for each.
  await ada.goto(mails[0]?.link ?? '');
  await ada.getByPlaceholder('Password', { exact: true }).fill('a song at sea');
  await ada.getByPlaceholder('Confirm your password').fill('a song at sea');
  await ada.keyboard.press('Enter');
  await expect(menuOf(ada)).toBeVisible();
});

test('on a phone, double-tapping "Continue" does not skip the last step', async ({ signIn }) => {
  const ines = await signIn('ines', { viewport: { width: 390, height: 844 } });
  await ines.goto('/rooms/new');
  await ines.getByRole('button', { name: /^Discussion/ }).click();
  await ines.getByLabel('Room name').fill('Harbour choir');
  // Waiting for the heading separates these clicks, so that the double click below is the only
  // quick pair.
  for (const step of ['Folders', 'Settings']) {
    await button(ines, 'Continue >>').click();
    await expect(ines.getByRole('heading', { name: step })).toBeVisible();
  }
  // The second click may land on whatever the next step shows in that place. Had it saved the room
  // or moved on, the picker for members would be gone.
  await button(ines, 'Continue >>').dblclick();
  await invite(ines, 'Members', 'Night Shift');
  await button(ines, 'Save').click();
  await expect(ines).toHaveURL(/rooms\/\d+$/);
});

test('two administrators can edit the same room without silently losing changes', async ({
  signIn,
  platform,
}) => {
  // Both open the form before either saves, so the second administrator's copy is out of date once
  // the first has saved.
  const [greta, support] = [await signIn('greta'), await signIn('support')];
  for (const member of [greta, support]) {
    await member.goto('/rooms/1/edit');
    await expect(member.getByLabel('Room name')).toHaveValue('All Hands');
  }
  await greta.getByLabel('Room name').fill('Everybody');
  await greta.getByRole('button', { name: 'Folders' }).click();
  await greta.getByLabel('Folder Name').first().fill('This and that');
  await button(greta, 'Save').click();
  await expect(greta).toHaveURL(/rooms\/1$/);

  await support.getByRole('button', { name: 'Folders' }).click();
  await button(support, 'Add folder').click();
  await support.keyboard.type('Films');
  // Typing a letter in the combobox picks the matching form, stored as 'video' in the rows
  // compared at the end.
  await support.getByRole('combobox', { name: 'Form Name' }).last().press('V');
  // If deleting the folder fails, it stays in the list.
  await support.route('**/folders/*.json', (route) => route.fulfill({ status: 500 }), { times: 1 });
  // The first round meets the status 500 and expects its message, while the second deletes the
  // folder. The empty string means that no message is awaited.
  for (const outcome of ['Something went wrong. Please try again.', '']) {
    await support.getByRole('group', { name: 'Questions' }).getByRole('button', { name: 'Remove' }).click();
    await button(support, 'Yes').click();
    if (outcome) await expect(support.getByText(outcome)).toBeVisible();
  }
  // Three remain: the two that were kept and the new one.
  await expect(support.getByLabel('Folder Name')).toHaveCount(3);
  // The message would disappear by itself, but only later.
  await expect(support.getByText('Something went wrong. Please try again.')).toBeHidden({ timeout: 3000 });
  await support.getByRole('button', { name: 'Details' }).click();
  await support.getByLabel('Room name').fill('All of us');
  await button(support, 'Save').click();
  // The dialog names the value that the other administrator saved. There is no space after the
  // colon because the text of neighbouring elements is joined directly.
  await expect(support.getByRole('dialog')).toContainText('you will overwrite:Everybody');

  // A response that arrives after leaving the page doesn't navigate back to it.
  let answer = () => {};
  await support.route('**/loops/1.json', async (route) => {
    // Holds back the save until answer is called; requests with other methods pass at once. Until
    // a save arrives, answer does nothing.
    if (route.request().method() === 'PUT') await new Promise<void>((resolve) => (answer = resolve));
    await route.continue();
  });
  const sent = support.waitForRequest((request) => request.method() === 'PUT');
  await button(support, 'Save mine').click();
  // The page is left only once the save is under way, otherwise there would be no late response to
  // test.
  await sent;
  await support.getByRole('link', { name: 'Bookmarks' }).click();
  await button(support, 'Confirm').click();
  await expect(support).toHaveURL(/bookmarks/);
  // Set up before the request is released, so the response can't slip by.
  const saved = support.waitForResponse((response) => response.request().method() === 'PUT');
  answer();
  await saved;
  // The new name shows that the page has processed the response. Checking the address without this
  // wait could pass before any navigation had a chance to happen.
  await expect(support.getByRole('link', { name: 'All of us' }).first()).toBeVisible();
  await expect(support).toHaveURL(/bookmarks/);
  // Saving overwrote the room's name but not the folder that greta renamed, which support hadn't
  // touched. The deleted folder stays gone and the new one is last.
  const folders = platform.database.all('SELECT name, form_type FROM folders WHERE room_id = 1 ORDER BY id');
  expect(folders).toEqual([
    { name: 'This and that', form_type: 'discussion' },
    { name: 'News', form_type: 'discussion' },
    { name: 'Films', form_type: 'video' },
  ]);
});

test('a room for tickets shows members only their own posts, and one for documents sorts by title', async ({
  platform,
}) => {
  const { database } = platform;
  // Returns the titles in the room's first page of three posts, as the given member gets them.
  const titles = async (username: string) => {
    const { getPostList } = await colleague(platform, username).run(
      'query { getPostList(input: { type: "rooms", id: 1, pageSize: 3 }) { postList { content { title } } } }',
    );
    const { postList } = getPostList as unknown as { postList: { content: { title: string } }[] };
    return postList.map(({ content }) => content.title);
  };
  // Replaces all options instead of merging them, so each call below also switches off what the
  // previous one set.
  const setOptions = (options: object) =>
    database.run('UPDATE rooms SET options = ? WHERE id = 1', JSON.stringify(options));
  // Hides the seeded posts, so that the three published next fill the list.
  database.run('UPDATE posts SET deleted = 1 WHERE room_id = 1');
  for (const title of ['Zebra', 'anchor', 'Boat']) await colleague(platform, 'tomas').publish(title);
  // Moves the last activity back by three days, past the limit of two days that is set further
  // down.
  database.run("UPDATE posts SET active = active - 3 * 86400 WHERE title = 'Boat'");
  setOptions({ loop_post_sort: 1 });
  // The order ignores case: sorting by character code would put 'anchor' after 'Zebra'.
  expect(await titles('ines')).toEqual(['anchor', 'Boat', 'Zebra']);
  setOptions({ request_loop: 1 });
  // The author still gets all three posts, while another member gets none.
  expect([await titles('ines'), (await titles('tomas')).length]).toEqual([[], 3]);
  const ines = colleague(platform, 'ines');
  const { getAllMyUnreadNotifications: unread } = await ines.run('{ getAllMyUnreadNotifications }');
  // Posts that a member can't see mustn't count as unread either.
  expect(unread).toMatchObject({ l1: 0 });
  // Marking the room as read must leave no marks on posts hidden from the member, which the query
  // below confirms.
  await ines.run('mutation { markAllRead(input: { type: "room", roomId: 1 }) }');
  const readers =
    "SELECT 1 FROM post_marks WHERE kind = 'read' AND post_id IN (SELECT id FROM posts WHERE NOT deleted AND room_id = 1)";
  expect(database.all(readers)).toEqual([]);
  setOptions({ meta: { auto_archive: { status: 'active', days: '2' } } });
  // Three days without activity exceed the two allowed. The other posts are recent and stay.
  expect(await titles('ines')).not.toContain('Boat');
  await colleague(platform, 'tomas').run('mutation ($id: Int!) { unArchivePost(postId: $id) { id } }', {
    id: findPost(platform, 'Boat'),
  });
  // Restoring the post works while automatic archiving is still switched on.
  expect(await titles('ines')).toContain('Boat');
});

test("a room that can't be hidden shows in the home feed of existing and new members", async ({
  signIn,
  platform,
}) => {
  const { database } = platform;
  // Starts from the opposite state: existing members have hidden the room, and the option below
  // hides it for those who join.
  database.run('UPDATE room_members SET in_homefeed = 0 WHERE room_id = 1');
  database.run("UPDATE rooms SET options = json_set(options, '$.default_hide_from_home', 1) WHERE id = 1");
  const greta = await signIn('greta');
  await greta.goto('/rooms/1/edit?page=3');
  await greta.getByLabel('Members can’t hide the room from their home feed').check();
  await button(greta, 'Save').click();
  await expect(greta).toHaveURL(/rooms\/1$/);
  const ines = colleague(platform, 'ines');
  // Leaving and joining again gives ines a new membership, which stands for new members. The calls
  // run in turn because joining has to follow leaving.
  for (const change of ['leaveRoom', 'joinRoom']) await ines.run(`mutation { ${change}(roomId: 1) { id } }`);
  expect(database.all('SELECT 1 FROM room_members WHERE room_id = 1 AND NOT in_homefeed')).toEqual([]);
});

test("only a room's administrators can edit it, and its creator joins it but can't return once removed", async ({
  signIn,
  platform,
}) => {
  const { database } = platform;
  // Takes the administrator's role from ines in every room, so that room 1 refuses her.
  database.run('UPDATE room_members SET is_admin = 0 WHERE member_id = 1');
  const ines = await signIn('ines');
  await ines.goto('/rooms/1/edit');
  // This button belongs to the first step of creating a room, so the form for editing room 1
  // wasn't opened.
  await expect(ines.getByRole('button', { name: /^Discussion/ })).toBeVisible();
  // Sends each cookie as a header too. Only the first underscore is replaced, so a cookie named
  // a_b becomes x-zelto-a-b.
  const keys = (await ines.context().cookies()).map(({ name, value }) => [
    `x-zelto-${name.replace('_', '-')}`,
    value,
  ]);
  const headers = Object.fromEntries(keys);
  const send = (method: string, path: string, data?: object) =>
    ines.request.fetch(path, { method, data, headers });
  const room = { name: 'Mine', folders: [{ folder_id: '_a', form_id: 1 }], admins: { user_ids: '2' } };
  expect((await send('PUT', '/loops/1.json', room)).status()).toBe(403);
  expect((await send('DELETE', '/loops/1/folders/1.json')).status()).toBe(403);
  // The list of addresses is split at commas, and one bad entry is enough to refuse the whole
  // room, as the empty query below shows.
  const stranger = { ...room, members: { unknowns: 'ada@choir.example,Kim' } };
  expect(await (await send('POST', '/loops.json', stranger)).json()).toEqual({
    error: 'kim is not a valid email address.',
  });
  expect(database.all("SELECT 1 FROM rooms WHERE name = 'Mine'")).toEqual([]);
  const { loop_id } = (await (await send('POST', '/loops.json', room)).json()) as { loop_id: number };
  const members = database.all(
    'SELECT member_id, is_admin FROM room_members WHERE room_id = ? ORDER BY member_id',
    loop_id,
  );
  // The request names member 2 alone, yet the creator joins as well, without becoming an
  // administrator.
  expect(members).toEqual([
    { member_id: 1, is_admin: 0 },
    { member_id: 2, is_admin: 1 },
  ]);

  // A repeated save returns the room that exists.
  database.run('DELETE FROM room_members WHERE room_id = ? AND member_id = 1', loop_id);
  // Asks for another name and for member 1 as administrator. The answer carries the first room's
  // id, and neither wish is carried out.
  const again = { ...room, name: 'Still mine', admins: { user_ids: '1' } };
  expect(await (await send('POST', '/loops.json', again)).json()).toEqual({ loop_id });
  expect(database.all('SELECT member_id FROM room_members WHERE room_id = ?', loop_id)).toEqual([
    { member_id: 2 },
  ]);
  expect(database.all("SELECT 1 FROM rooms WHERE name = 'Still mine'")).toEqual([]);
});

// The member's page stays open throughout, so its composer still offers a folder that is gone by
// the time of publishing.
test('deleting a folder while a member writes a post in it lets them choose another folder', async ({
  signIn,
}) => {
  const [greta, ines] = [await signIn('greta'), await signIn('ines')];
  await ines.goto('/rooms/1');
  await button(ines, 'New post').click();
  const composer = ines.locator('#right-drawer');
  // The options are looked up on the whole page, not within the composer.
  const choose = async (folder: string) => {
    await composer.getByLabel(/^Folder/).click();
    await ines.getByRole('option', { name: folder, exact: true }).click();
  };
  await choose('Questions');
  await composer.getByLabel('Title').fill('Whose boat is this?');
  // The draft has to be stored with this folder before the folder is deleted.
  await expect(composer.getByText('Draft Saved!')).toBeVisible();

  await greta.goto('/rooms/1/edit?page=2');
  await greta.getByRole('group', { name: 'Questions' }).getByRole('button', { name: 'Remove' }).click();
  await button(greta, 'Yes').click();
  // Publishing has to wait until the deletion is done, or the post could still get into the
  // folder.
  await expect(greta.getByLabel('Folder Name')).toHaveCount(2);

  await publishPost(composer);
  await expect(ines.getByText('This folder no longer exists.')).toBeVisible();
  await choose('General');
  await publishPost(composer);
  // The title was typed once, so the refused attempt must have kept what was written.
  await expect(ines.getByRole('heading', { name: 'Whose boat is this?' })).toBeVisible();
});
