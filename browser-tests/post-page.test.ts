/*
 * Drives a real browser through reading, editing, moving, archiving and liking a post, while the
 * platform's database or a second member changes that post behind the page's back. A test usually
 * picks a post with the `OWN` query, signs members in, opens the page, then disturbs it through a
 * direct database write, a colleague's request or an intercepted route. It then checks what the
 * page shows and sometimes what the database holds. Routes and edits must be in place before the
 * click or event they are meant to affect, so the order of steps matters throughout.
 */
import type { Page } from '@playwright/test';
import { colleague, comment, expect as expectSoon, firstPost, test } from './fixtures';

/**
 * Raises the time limit of retrying page assertions to 15 seconds. Checks on plain values, such as
 * database rows, still run once and need their data to be ready.
 */
const expect = expectSoon.configure({ timeout: 15_000 });

/** A post by Ines that administrators may edit too. */
const OWN = `SELECT posts.id, room_id, title FROM posts JOIN members ON members.id = member_id
  WHERE username = 'ines' AND type = 'discussion' AND room_id IS NOT NULL AND NOT draft AND NOT archived`;

interface Own {
  id: number;
  room_id: number;
}

/** Holds the requests until the returned function is called. */
async function holdBack(member: Page, requests: RegExp) {
  // The promise's executor runs at once, so the real resolver has replaced this empty function
  // before it is returned. The empty one satisfies the compiler, which can't see that.
  let letGo = () => {};
  const isLate = new Promise<void>((resolve) => {
    letGo = resolve;
  });
  // The route stays installed after release. Later matches await a promise that is already
  // resolved and pass straight through.
  await member.route(requests, async (route) => {
    await isLate;
    await route.continue();
  });
  return letGo;
}

// Both editors are opened before either member publishes, so the second publication starts from an
// outdated copy. One member changes only the text and the other only the title, which means that
// neither may send back the old value of the field they left alone.
test('two members editing the same post both keep their changes', async ({ signIn, platform }) => {
  const post = platform.database.one<Own>(OWN);
  const [ines, greta] = [await signIn('ines'), await signIn('greta')];
  for (const member of [ines, greta]) {
    await member.goto(`/posts/${post?.id}`);
    await member.getByRole('button', { name: 'Edit', exact: true }).click();
  }
  const text = ines.locator('article').getByRole('textbox').nth(1);
  await text.fill('Nobody had thought of that');
  await greta.getByLabel('Title').fill('Fish & chips');
  await greta.getByRole('button', { name: 'Publish changes' }).click();
  await expect(greta.getByRole('heading', { name: 'Fish & chips' })).toBeVisible();

  // The other member's publication must not replace unsaved text in this editor.
  await expect(text).toHaveText('Nobody had thought of that');
  await ines.getByRole('button', { name: 'Publish changes' }).click();
  // The author's form was opened with the old title. Seeing the new one here shows that publishing
  // the text didn't restore the old title.
  await expect(ines.getByRole('heading', { name: 'Fish & chips' })).toBeVisible();
  await expect(greta.getByText('Nobody had thought of that')).toBeVisible();
  await expect(ines).toHaveTitle('Fish & chips');
});

test("publishing changes doesn't overwrite a newer text, even if its live event was lost", async ({
  signIn,
  platform,
}) => {
  const { id } = platform.database.one<Own>(OWN) as Own;
  const ines = await signIn('ines');
  await ines.goto(`/posts/${id}`);
  await ines.getByRole('button', { name: 'Edit', exact: true }).click();
  await ines.getByLabel('Title').fill('High tide');
  // Writing straight to the database changes the title without going through the server's API,
  // which stands in for a live event that got lost. The editor still holds "High tide" and has not
  // been told about "Low tide".
  platform.database.run("UPDATE posts SET title = 'Low tide' WHERE id = ?", id);
  await ines.getByRole('button', { name: 'Publish changes' }).click();
  // Publishing must stop at a choice between versions. Taking the stored one puts "Low tide" in
  // the field, and the row must still hold it too.
  await ines.getByRole('button', { name: 'Use this version' }).click();
  await expect(ines.getByLabel('Title')).toHaveValue('Low tide');
  expect(platform.database.one('SELECT title FROM posts WHERE id = ?', id)).toMatchObject({
    title: 'Low tide',
  });
});

test("moving a post doesn't discard an edit in progress", async ({ signIn, platform }) => {
  const { id, room_id } = platform.database.one<Own>(OWN) as Own;
  // Finds a folder in another room that uses the same form as the post's current folder. The post
  // must have a folder: otherwise the subquery gives null, the comparison matches nothing and
  // there is no target.
  const target = platform.database.one<{ id: number; room_id: number }>(
    `SELECT id, room_id FROM folders WHERE room_id <> ? AND form_id =
      (SELECT folders.form_id FROM folders JOIN posts ON folder_id = folders.id WHERE posts.id = ?)`,
    room_id,
    id,
  );
  const greta = await signIn('greta');
  await greta.goto(`/rooms/${room_id}/posts/${id}`);
  await greta.getByRole('button', { name: 'Edit', exact: true }).click();
  await greta.getByLabel('Title').fill('Half a thought');
  const input = { postId: id, roomId: target?.room_id, folderId: target?.id };
  await colleague(platform, 'support').run(
    'mutation ($input: UpdatePostInput!) { publishPost(input: $input) { id } }',
    { input },
  );
  // The field already holds the expected value, so the next assertion would pass before the news
  // of the move could arrive. The pause gives that event time to do damage.
  await greta.waitForTimeout(1000);
  await expect(greta.getByLabel('Title')).toHaveValue('Half a thought');
  await greta.getByRole('button', { name: 'Publish changes' }).click();
  await expect(greta.getByRole('heading', { name: 'Half a thought' })).toBeVisible();
  // The editor was opened before the move. Publishing its title must not carry the old folder
  // along and move the post back.
  const place = platform.database.one('SELECT folder_id FROM posts WHERE id = ?', id);
  expect(place).toMatchObject({ folder_id: target?.id });
});

test("a discarded room change doesn't come back with the next edit", async ({ signIn, platform }) => {
  const { id, room_id } = platform.database.one<Own>(OWN) as Own;
  const greta = await signIn('greta');
  await greta.goto(`/rooms/${room_id}/posts/${id}`);
  // A function, because the editor is opened twice: once for the change that is discarded and once
  // for the edit that is published.
  const edit = () => greta.getByRole('button', { name: 'Edit', exact: true }).click();
  await edit();
  await greta.getByRole('button', { name: 'Change', exact: true }).click();
  for (const [field, option] of [
    ['Room', 'Ferry Crews'],
    ['Folder', 'Questions'],
  ] as const) {
    await greta.getByRole('dialog').getByLabel(field, { exact: true }).click();
    // Options are looked up on the whole page, not within the dialog, so the test doesn't depend
    // on where the list is rendered.
    await greta.getByRole('option', { name: option, exact: true }).click();
  }
  await greta.getByRole('button', { name: 'Discard changes' }).click();
  await edit();
  await greta.getByLabel('Title').fill('Still here');
  await greta.getByRole('button', { name: 'Publish changes' }).click();
  await expect(greta.getByRole('heading', { name: 'Still here' })).toBeVisible();
  // If the discarded choice were remembered, publishing the new title would also store the other
  // room. The row must keep the room read at the start.
  expect(platform.database.one('SELECT room_id FROM posts WHERE id = ?', id)).toMatchObject({ room_id });
});

test('a rejected edit stays in the editor and shows the reason', async ({ signIn, platform }) => {
  const post = platform.database.one<Own>(OWN);
  const ines = await signIn('ines');
  await ines.goto(`/posts/${post?.id}`);
  await ines.getByRole('button', { name: 'Edit', exact: true }).click();
  await ines.getByLabel('Title').fill('Too late');
  // Deletes the post behind the open editor, so that the refusal comes from the server when the
  // member publishes.
  platform.database.run('UPDATE posts SET deleted = 1 WHERE id = ?', post?.id ?? 0);
  await ines.getByRole('button', { name: 'Publish changes' }).click();
  await expect(ines.getByText('This post has been deleted.')).toBeVisible();
  await expect(ines.getByLabel('Title')).toHaveValue('Too late');
});

test.describe('on an unreliable network', () => {
  // Aborted requests make the browser log this message. The setting applies to this group alone,
  // so other tests in the file don't tolerate it.
  test.use({ allowedConsoleMessages: [/Failed to load resource/] });

  test('an edit that arrived counts as published even if its response was lost', async ({
    signIn,
    platform,
  }) => {
    const post = platform.database.one<Own>(OWN);
    const ines = await signIn('ines');
    await ines.goto(`/posts/${post?.id}`);
    await ines.getByRole('button', { name: 'Edit', exact: true }).click();
    await ines.route(/op=Publish/, async (route) => {
      // Fetching first lets the server carry out the edit; aborting afterwards hides the response
      // from the page. In the opposite order the edit would never arrive, and the test would cover
      // a different failure.
      await route.fetch();
      await route.abort();
    });
    await ines.getByLabel('Title').fill('It is there');
    await ines.getByRole('button', { name: 'Publish changes' }).click();
    await expect(ines.getByRole('heading', { name: 'It is there' })).toBeVisible();
    await comment(ines, 'So is this');
    // The comment is an article nested inside the post's article. Finding it there shows that the
    // page still works as a normal published post after the lost response.
    await expect(ines.getByRole('article').getByRole('article').getByText('So is this')).toBeVisible();
    await expect(ines.getByText(/Error publishing|could not be published/)).toBeHidden();
  });
});

test('an archived post leaves its page and can be restored from the archive', async ({
  signIn,
  platform,
}) => {
  const { id, room_id } = platform.database.one<Own>(OWN) as Own;
  const ines = await signIn('ines');
  await ines.goto(`/rooms/${room_id}/posts/${id}?folder=0`);
  // Both archiving and restoring go through the post's menu and a confirmation, whose button can
  // have a different label from the menu item.
  const choose = async (item: string, confirm: string) => {
    await ines.locator('article header').getByRole('button', { name: 'More', exact: true }).first().click();
    await ines.getByRole('menuitem', { name: item }).click();
    await ines.getByRole('button', { name: confirm }).click();
  };
  await choose('Archive post', 'Archive post');
  // The address must lose the post's id but keep the folder filter. The end anchor rules out
  // anything left over after it.
  await expect(ines).toHaveURL(new RegExp(`/rooms/${room_id}/posts\\?folder=0$`));
  await ines.goto(`/rooms/${room_id}/archived/${id}`);
  await expect(ines.getByText('This post is archived')).toBeVisible();
  await choose('Un-Archive post', 'Restore post');
  await expect(ines.getByRole('button', { name: 'Edit', exact: true })).toBeVisible();
});

test('a like shows immediately, even while the post is loading', async ({ signIn, platform }) => {
  const ines = await signIn('ines');
  await colleague(platform, 'tomas').publish('The boat is in');
  await ines.goto('/');
  // The end anchor matters: without it, requests whose operation names merely begin with GetPost
  // would be held back too.
  const load = await holdBack(ines, /op=GetPost$/);
  await firstPost(ines).click();
  const like = ines.getByRole('article').first().getByRole('button', { name: 'Like', exact: true });
  await like.click();
  await expect(like).toHaveAttribute('aria-pressed', 'true');
  load();
  // This button marks the point where the loaded post is on the page. Without waiting for it, the
  // second check of the like could pass before the response had a chance to reset the button.
  await expect(ines.getByRole('button', { name: 'Subscribe' }).first()).toBeVisible();
  await expect(like).toHaveAttribute('aria-pressed', 'true');
});

test('a post stays unread until the member really opens it', async ({ signIn, platform }) => {
  const { id } = platform.database.one<Own>(OWN) as Own;
  const ines = await signIn('ines');
  await colleague(platform, 'tomas').publish('The boat is in');
  await ines.goto(`/posts/${id}`);
  await ines.getByRole('button', { name: 'Edit', exact: true }).click();
  await ines.getByLabel('Title').fill('Half a thought');
  // The editor must have noticed the change before the member leaves, or there would be no unsaved
  // edit to ask about.
  await expect(ines.getByRole('button', { name: 'Publish changes' })).toBeEnabled();
  const row = ines.getByRole('link', { name: 'The boat is in' });
  await row.click();
  // Cancelling keeps the member in the editor, so the post they clicked must still count as
  // unread. Confirming the same question later opens it and clears the mark.
  await ines.getByRole('button', { name: 'Cancel' }).last().click();
  await expect(row).toHaveAccessibleName(/Unread/);
  await row.click();
  await ines.getByRole('button', { name: 'Confirm' }).click();
  await expect(row).not.toHaveAccessibleName(/Unread/);
});

test('an open post stays open while the server is busy for a moment', async ({ signIn, platform }) => {
  const { publish, run } = colleague(platform, 'support');
  const postId = await publish('Fire drill');
  const ines = await signIn('ines');
  await ines.goto(`/posts/${postId}`);
  const title = ines.getByRole('heading', { name: 'Fire drill' });
  await expect(title).toBeVisible();
  let busyUntil = 0;
  let responses = 0;
  // Installed after the title is visible, so the first load isn't affected. The first refetch
  // opens a window of 500 ms: if it comes at 1000, requests until 1500 get an error, and one at
  // 1600 goes to the server and raises the count to 1.
  await ines.route('**/graphql?op=GetPost', async (route) => {
    busyUntil ||= Date.now() + 500;
    if (Date.now() < busyUntil) return route.fulfill({ json: { errors: [{ message: 'Please wait' }] } });
    await route.continue();
    responses += 1;
  });
  // The page may not be listening yet.
  await expect(async () => {
    await run('mutation { editRoomName(input: { roomId: 1, name: "Crew" }) { id } }');
    // If no request gets through within three seconds, the poll fails and the outer block sends
    // the mutation again.
    await expect.poll(() => responses, { timeout: 3000 }).toBeGreaterThan(0);
  }).toPass();
  await expect(firstPost(ines)).toContainText('Crew');
  await expect(title).toBeVisible();
});

test("URLs of posts that the member can't read redirect", async ({ signIn, platform }) => {
  const { id } = platform.database.one<Own>(OWN) as Own;
  const ines = await signIn('ines');
  // An id that isn't a number leads back to the list with the query kept. An unknown number leads
  // home with an explanation, and a deleted post leads to its list with a different one.
  await ines.goto('/featured_posts/abc?q=1');
  await expect(ines).toHaveURL(/\/featured_posts\?q=1$/);
  await ines.goto('/posts/999999');
  await expect(ines).toHaveURL(/\/home$/);
  await expect(ines.getByText('you don’t have access to it')).toBeVisible();
  platform.database.run('UPDATE posts SET deleted = 1 WHERE id = ?', id);
  await ines.goto(`/featured_posts/${id}`);
  await expect(ines).toHaveURL(/\/featured_posts$/);
  await expect(ines.getByText('This post has been deleted')).toBeVisible();
});

test('comments appear together with the fields of their post, and a short post shows no end marker', async ({
  signIn,
  platform,
}) => {
  const postId = await colleague(platform, 'tomas').publish('The boat is in');
  const ines = await signIn('ines');
  // Holding back the form keeps the post's fields incomplete, so the comments must show their
  // loading text instead of appearing early.
  const load = await holdBack(ines, /op=GetForm$/);
  await ines.goto(`/posts/${postId}`);
  await ines.getByText('Loading comments').waitFor({ timeout: 30_000 });
  load();
  await expect(ines.getByRole('button', { name: 'Post comment' })).toBeVisible();
  // A hidden check passes at once while nothing has loaded, so it has to follow the wait for the
  // comment button.
  await expect(ines.getByText('You’ve reached the end')).toBeHidden();
});
