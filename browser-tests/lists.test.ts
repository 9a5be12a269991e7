/*
 * Follows lists of posts through paging, sorting, live changes and visits to other pages, and
 * checks that they stay complete, current and in place. The helpers measure a list by the length
 * it announces and by where its rows stand on the screen. Tests that compare positions first let
 * the scrolling come to rest, then measure, then cause the change. Rows are found again by title,
 * because their index shifts when posts arrive or leave.
 */
import type { Locator, Page } from '@playwright/test';
import { colleague, comment, expect, firstPost, test } from './fixtures';

const postsOf = (page: Page) => page.getByRole('list', { name: 'Posts' });
/**
 * Reads how many posts the list says it has loaded, which doesn't depend on how many rows are in
 * the document. It grows by pages of 30.
 */
const lengthOf = async (page: Page) =>
  Number(await postsOf(page).getByRole('listitem').first().getAttribute('aria-setsize'));

/** Scrolls the list until it has loaded this many posts. */
async function scrollDown(page: Page, posts: number) {
  // The wheel acts on whatever is under the pointer, so the pointer has to be over the list first.
  await firstPost(page).hover();
  // Repeats the turn of the wheel together with the check. Reaching 90 posts, for example, takes
  // two more pages after the first 30.
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    expect(await lengthOf(page)).toBeGreaterThanOrEqual(posts);
  }).toPass();
}

/**
 * A row without a box gives `NaN`, which is never less than a limit, so the polls for a position
 * go on until the row is back.
 */
const topOf = async (row: Locator) => (await row.boundingBox())?.y ?? Number.NaN;

/** Scrolling continues for a moment after the wheel event. */
const isStill = (page: Page) =>
  expect(async () => {
    // Two measurements 200 ms apart have to agree; otherwise the pair is taken again.
    const top = await topOf(firstPost(page));
    await page.waitForTimeout(200);
    expect(await topOf(firstPost(page))).toBe(top);
  }).toPass();

/** The unread count of the room in the menu. */
async function unreadIn(page: Page, room: string) {
  // The text of the link starts with the count if there is one: "12" at the start gives 12, and no
  // digits give 0.
  const text = await page.getByRole('navigation').getByRole('link', { name: room }).last().innerText();
  return Number(/^\d+/.exec(text)?.[0] ?? 0);
}

test('a reader far down the list keeps their position while colleagues post and after visiting other pages', async ({
  signIn,
  platform,
}) => {
  const ines = await signIn('ines');
  await ines.goto('/');
  await scrollDown(ines, 90);
  await isStill(ines);
  const row = postsOf(ines).getByRole('listitem').nth(5).getByRole('link');
  await row.scrollIntoViewIfNeeded();
  await isStill(ines);
  // The second line of a row is its title. The index 5 would mean another post as soon as new ones
  // arrive, so the row is pinned by its title now.
  const open = postsOf(ines).getByRole('link', { name: (await row.innerText()).split('\n')[1] });
  const next = postsOf(ines).getByRole('listitem').nth(6).getByRole('link');
  // The row below serves as the landmark at the end, when the opened post itself has moved away.
  const neighbour = postsOf(ines).getByRole('link', { name: (await next.innerText()).split('\n')[1] });
  const length = await lengthOf(ines);
  const top = await topOf(open);
  const isInPlace = () => expect.poll(async () => Math.abs((await topOf(open)) - top)).toBeLessThan(8);

  await open.click();
  const { publish } = colleague(platform, 'greta');
  for (const title of ['First news', 'Second news']) await publish(title);
  // Both posts have to be in the list before the position is checked, or the check could pass
  // before anything was inserted above the row.
  await expect.poll(() => lengthOf(ines)).toBe(length + 2);
  await isInPlace();

  await ines.getByRole('tab', { name: 'Notifications' }).click();
  await expect(postsOf(ines)).toBeHidden();
  await ines.getByRole('tab', { name: 'Home' }).click();
  await isInPlace();
  await ines.getByRole('navigation').getByRole('link', { name: 'Photo Wall' }).click();
  await expect(ines).toHaveURL(/rooms/);
  // Going back through the browser's history has to restore the position just as changing tabs
  // does.
  await ines.goBack();
  await isInPlace();

  // A comment moves the post to the top of the list, but the reader's position stays.
  await open.click();
  await comment(ines, 'Seen from down here');
  // The commented post has left for the top, out of the reader's sight, while its neighbour is
  // still on the screen.
  await expect(open).toBeHidden();
  await expect(neighbour).toBeInViewport();
});

test('a list continues after so many new posts that its pages no longer connect', async ({
  signIn,
  platform,
}) => {
  const ines = await signIn('ines');
  await ines.goto('/');
  const { publish } = colleague(platform, 'greta');
  let isFirst = true;
  await ines.route('**/graphql?op=GetPostList', async (route) => {
    // Only requests for a further page carry a cursor.
    const isNextPage = Boolean(route.request().postDataJSON().variables.input.cursor);
    // The answer is fetched before the news is published and delivered after it, so it is out of
    // date when the page gets it.
    const response = await route.fetch();
    if (isNextPage && isFirst) {
      isFirst = false;
      // 31 posts are one more than a page, so a fresh first page holds nothing but news and shares
      // no post with what was loaded before.
      for (let count = 1; count <= 31; count += 1) await publish(`News ${count}`);
      await ines.waitForTimeout(1000);
    }
    await route.fulfill({ response });
  });
  // Passes only if the list still grows to 60 after that.
  await scrollDown(ines, 60);
});

test('a list continues to its end after its last loaded post has moved', async ({ signIn, platform }) => {
  const roomId = 1;
  platform.database.run(
    "UPDATE rooms SET options = json_set(options, '$.loop_post_sort', 1) WHERE id = ?",
    roomId,
  );
  // Has to sort as the room now does, by title, so that `posts[29]` is the last post of the first
  // page.
  const posts = platform.database.all<{ id: number; title: string }>(
    `SELECT id, title FROM posts WHERE room_id = ? AND NOT deleted AND NOT archived AND NOT draft
     ORDER BY lower(title), id`,
    roomId,
  );
  const ines = await signIn('ines');
  await ines.goto(`/rooms/${roomId}/posts`);
  await expect.poll(() => lengthOf(ines)).toBe(30);
  const refresh = ines.waitForResponse(/op=GetPostList/);
  // The new title sends that post to the very end. A list that simply continued after it would
  // skip everything in between.
  await colleague(platform, 'greta').run(
    'mutation ($input: UpdatePostInput!) { publishPost(input: $input) { id } }',
    { input: { postId: posts[29]?.id, content: { title: 'Zzz' } } },
  );
  await refresh;
  // The number of posts hasn't changed, so reaching the full length shows that none is missing.
  await scrollDown(ines, posts.length);
  await expect(postsOf(ines).getByRole('listitem').last()).toContainText('Zzz');
});

test('returning to a list shows the latest activity', async ({ signIn, platform }) => {
  // The post with the oldest activity comes first in this order. It can reach the top of the home
  // list only through the new comment.
  const oldest = platform.database.one<{ id: number; title: string }>(
    'SELECT id, title FROM posts WHERE room_id = 1 AND NOT deleted AND NOT archived AND NOT draft ORDER BY active',
  );
  const ines = await signIn('ines');
  const menu = ines.getByRole('navigation');
  await ines.goto('/');
  await expect(firstPost(ines)).toBeVisible();
  await menu.getByRole('link', { name: 'Photo Wall' }).click();
  // Confirms that the room's list has replaced the home list before the comment is written.
  await expect(firstPost(ines)).toContainText('Photo Wall >>');
  const greta = colleague(platform, 'greta');
  await greta.comment(oldest?.id ?? 0, 'Is this still true?');
  await menu.getByRole('link', { name: 'Home' }).click();
  await expect(firstPost(ines)).toContainText(oldest?.title ?? '');

  const featured = ines.locator('section').filter({ has: ines.getByRole('heading', { name: 'Featured' }) });
  await expect(featured).toBeVisible();
  await greta.run('mutation ($postId: Int!) { featurePost(postId: $postId) { id } }', { postId: oldest?.id });
  await expect(featured).toContainText(oldest?.title ?? '');
});

test("returning to the member's bookmarks and drafts shows what they have changed on their phone", async ({
  signIn,
  platform,
}) => {
  // A second client for the same member, whose changes the open page didn't make itself.
  const phone = colleague(platform, 'ines');
  const postId = await colleague(platform, 'greta').publish('Seen on the phone');
  const ines = await signIn('ines');
  const open = (name: string) => ines.getByRole('navigation').getByRole('link', { name }).click();
  await ines.goto('/');
  // `as const` keeps each entry a pair of a name and a function, so that `change` can be called.
  for (const [list, change] of [
    ['Bookmarks', () => phone.run(`mutation { bookmarkPost(postId: ${postId}) { id } }`)],
    ['Drafts', () => phone.run('mutation { createPostDraft(input: { folderId: 1 }) { id } }')],
  ] as const) {
    await open(list);
    const posts = postsOf(ines).getByRole('listitem');
    await expect(posts.first()).toBeVisible();
    const before = await lengthOf(ines);
    await open('Home');
    // A different length shows that the other list is gone. This relies on the home list not being
    // exactly as long.
    await expect.poll(() => lengthOf(ines)).not.toBe(before);
    await change();
    await open(list);
    await expect.poll(() => lengthOf(ines)).toBe(before + 1);
  }
});

test('a post that no longer belongs in a list disappears at once, however far down it is', async ({
  signIn,
  platform,
}) => {
  const greta = await signIn('greta');
  const choose = async (item: string) => {
    await greta.locator('article header').getByRole('button', { name: 'More', exact: true }).first().click();
    await greta.getByRole('menuitem', { name: item }).click();
  };
  await greta.goto('/rooms/1/posts');
  await scrollDown(greta, 40);
  await isStill(greta);
  const row = postsOf(greta).getByRole('listitem').nth(5).getByRole('link');
  await row.click();
  // Taken by title, so that the check follows the archived post and not whichever row moves up
  // into its place.
  const post = postsOf(greta).getByRole('link', { name: (await row.innerText()).split('\n')[1] });
  await choose('Archive post');
  await greta.getByRole('button', { name: 'Archive post' }).click();
  await expect(post).toBeHidden();

  // With all earlier bookmarks gone, the one set below is the only one, and removing it has to
  // bring up the hint for an empty list.
  platform.database.run("DELETE FROM post_marks WHERE kind = 'bookmark'");
  await firstPost(greta).click();
  await choose('Bookmark post');
  await greta.getByRole('navigation').getByRole('link', { name: 'Bookmarks' }).click();
  await firstPost(greta).click();
  await choose('Un-Bookmark post');
  await expect(greta.getByText('Posts that you bookmark appear here.')).toBeVisible();
});

test('posts read in one tab are marked and counted as read in the other, however far down the list', async ({
  signIn,
  platform,
}) => {
  const first = await signIn('ines');
  // A page in the same context shares the session, so both tabs belong to one member.
  const second = await first.context().newPage();
  // Makes the titles unique.
  platform.database.run("UPDATE posts SET title = title || ' ' || id");
  // Makes every fourth post unread, so that some are also found far down the list.
  platform.database.run("DELETE FROM post_marks WHERE kind = 'read' AND post_id % 4 = 0");
  await second.goto('/');
  await scrollDown(second, 90);
  await isStill(second);
  const unread = postsOf(second).getByRole('link', { name: 'Unread' }).first();
  // A row starts with a line for the place and one for the title. From "Photo Wall >> …", the part
  // before the arrows is the room.
  const [place = '', title = ''] = (await unread.innerText()).split('\n');
  const row = postsOf(second).getByRole('link', { name: title });
  const [room = ''] = place.split(' >>');
  const count = await unreadIn(second, room);

  // Each title now ends in the post's id: "Hat 12" leads to `/posts/12`.
  await first.goto(`/posts/${title.split(' ').at(-1)}`);
  await expect(row).not.toHaveAccessibleName(/Unread/);
  await expect.poll(() => unreadIn(second, room)).toBe(count - 1);

  await first.goto('/');
  const top = await topOf(row);
  await first.getByRole('button', { name: 'Mark all read' }).click();
  await expect(first.getByRole('button', { name: 'Mark all read' })).toBeHidden();
  await expect(postsOf(second).getByRole('link', { name: 'Unread' })).toHaveCount(0);
  await expect.poll(() => unreadIn(second, 'Photo Wall')).toBe(0);
  // The controls above the list are hidden without moving the rows.
  await expect.poll(async () => Math.abs((await topOf(row)) - top)).toBeLessThan(8);
});

test('a list in a background tab is up to date before the member returns to it', async ({
  signIn,
  platform,
}) => {
  const ines = await signIn('ines');
  await ines.goto('/');
  await expect(firstPost(ines)).toBeVisible();
  // Imitates a background tab, where browsers pause animation frames: the callback is never
  // called, so an update that waited for one would never appear.
  await ines.evaluate(() => {
    Object.defineProperty(document, 'hidden', { value: true });
    window.requestAnimationFrame = () => 0;
  });
  await colleague(platform, 'greta').publish('Written meanwhile');
  await expect(firstPost(ines)).toContainText('Written meanwhile');
});

test('the arrow keys move through the unread posts', async ({ signIn }) => {
  const ines = await signIn('ines');
  await ines.goto('/posts?unread=1');
  await expect(firstPost(ines)).toBeVisible();
  // Noted before anything is opened, because reading a post removes it from this list.
  const titles = (await postsOf(ines).getByRole('listitem').allInnerTexts()).map(
    (text) => text.split('\n')[1],
  );
  await firstPost(ines).click();
  // The click opened the first title, so the keys should reach the next four. When the read post
  // leaves, the second title becomes the first row, and the key has to open that one and not skip
  // to the third.
  for (const title of titles.slice(1, 5)) {
    // Posts that were read leave the list; the keys continue from the same position.
    await expect(firstPost(ines)).toContainText(title ?? '');
    await ines.keyboard.press('ArrowDown');
    await expect(ines.getByRole('heading', { name: title })).toBeVisible();
  }
});

test('a list that failed to load shows an error and recovers', async ({ signIn }) => {
  const ines = await signIn('ines');
  let isBroken = true;
  // The route looks at `isBroken` for every request, so flipping the variable is enough to break
  // or mend the list.
  await ines.route('**/graphql?op=GetPostList', (route) =>
    isBroken
      ? route.fulfill({ json: { errors: [{ message: 'The feed is being mended' }] } })
      : route.continue(),
  );
  await ines.goto('/');
  await expect(ines.getByRole('alert').getByText('The feed is being mended')).toBeVisible();
  isBroken = false;
  await ines.getByRole('button', { name: 'Try again' }).click();
  await expect(firstPost(ines)).toBeVisible();

  isBroken = true;
  await firstPost(ines).hover();
  // Scrolls far enough to ask for the next page, which fails while the first page stays in place.
  await ines.mouse.wheel(0, 20_000);
  await expect(ines.getByText('Couldn’t load more.')).toBeVisible();
  isBroken = false;
  await ines.getByRole('button', { name: 'Try again' }).click();
  // Two pages of 30: the retry added the missing page exactly once.
  await expect.poll(() => lengthOf(ines)).toBe(60);

  isBroken = true;
  await ines.getByRole('navigation').getByRole('link', { name: 'Bookmarks' }).click();
  await expect(ines.getByText('The feed is being mended')).toBeVisible();
  // A list that can't be loaded isn't entered: the URL and the posts of the home page remain.
  await expect(ines).toHaveURL('/');
  await expect(firstPost(ines)).toBeVisible();
});

test('each list of posts has a title, and a hint next to it while no post is open', async ({ signIn }) => {
  const ines = await signIn('ines');
  await ines.goto('/');
  for (const name of ['Bookmarks', 'Drafts', 'Private Posts', 'Featured Posts']) {
    // Each round starts from the previous list, so the title has to change along with it.
    await ines.getByRole('link', { name }).click();
    await expect(ines.getByRole('heading', { name, level: 1 })).toBeVisible();
    await expect(ines.getByText('Select an item to read')).toBeVisible();
  }
});
