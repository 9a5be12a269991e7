/*
 * Exercises writing, replying to, editing, discarding and publishing comments in browser pages,
 * and compares what members see with the rows in the database. A typical test opens a post through
 * openComposer, types through writer and looks for the result with cardOf, often on another
 * member's page. Difficulties come from requests that are slowed, held or aborted, from a second
 * page working on the same data, or from SQL that changes a row without the page knowing. Where a
 * test depends on a stored draft or a running request, it waits for that first, as otherwise the
 * situation it is about might not arise.
 */
import { setTimeout } from 'node:timers/promises';
import type { Locator, Page } from '@playwright/test';
import { allIsSaved, colleague, comment, expect as expectSoon, firstPost, test } from './fixtures';
import { FILES, slowNetwork } from './slowNetwork';

/** Typing is slow on a busy machine. */
const expect = expectSoon.configure({ timeout: 30_000 });
// Triples the time limit of the tests in this file. The expect timeout above covers single
// assertions and doesn't extend a test.
test.slow();

/**
 * Accepts a page or a single card. Locators are strict, so an action fails if two text boxes
 * match; passing a card narrows the search to the reply being written there.
 */
const writer = (place: Locator | Page) => place.getByRole('textbox', { name: /^Write a (comment|reply)/ });
/** The comments are inside the post's own article. */
const cardOf = (member: Page, text: string) =>
  member.locator('article article').filter({ hasText: text }).last();

/** Opens a post of the feed in which the member can comment. */
async function openComposer(member: Page) {
  await member.goto('/');
  // Leads to the post's own address. Tests rely on that when they send a second member to the same
  // URL or read the post's id from its last segment.
  await firstPost(member).click();
  await member.getByRole('button', { name: /^Comment/ }).click();
  await expect(writer(member)).toBeVisible();
}

/** Clicks the button, again after each failure, until the text is published. */
async function publish(member: Page, name: string) {
  // A disabled button doesn't match, so a count of zero means that the button is either gone or
  // disabled.
  const ready = member.getByRole('button', { name, disabled: false });
  // The button is enabled shortly after the last input.
  const retry = member.getByRole('button', { name: 'Retry upload' });
  // Without this wait, the loop below could pass in its first round without a click: no button
  // would be visible yet, and the count of enabled ones would already be zero.
  await expect(ready.or(retry)).not.toHaveCount(0);
  await expect(async () => {
    // Failed uploads are retried before publishing is attempted. Several files may each offer a
    // retry button, hence first(), which avoids a strictness error.
    for (const button of [retry.first(), ready]) {
      // The button can vanish between the check and the click. The short timeout then ends this
      // round quickly, and toPass starts another.
      if (await button.isVisible()) await button.click({ timeout: 500 });
    }
    await expect(ready).toHaveCount(0, { timeout: 2000 });
  }).toPass({ timeout: 60_000 });
}

test.describe('on a slow network', () => {
  test.use({ allowedConsoleMessages: [/Failed to load resource/] });

  test('comments, replies, edits and files are published once, as typed', async ({ signIn, platform }) => {
    const [ines, greta] = [await signIn('ines'), await signIn('greta')];
    // Marks where this test's rows begin. On an empty table max(id) is null, which the query
    // further down turns into 0.
    const newest = platform.database.one<{ id: number }>('SELECT max(id) AS id FROM comments');
    await openComposer(ines);
    await greta.goto(ines.url());
    // Slows only the writing member, after both pages were opened. Greta's page keeps its normal
    // speed and shows what the server passes on.
    await slowNetwork(ines, 3000);

    // The special characters show whether text is escaped exactly once: "&" has to be stored as
    // "&amp;" and still be displayed as "&".
    await writer(ines).pressSequentially('Fish & <chips>, on my way', { delay: 50 });
    await ines.locator('input[type=file]').last().setInputFiles(FILES);
    // One more character after the files were chosen, so the text changes again when uploads may
    // still be running. It must be part of the published comment.
    await writer(ines).pressSequentially('!');
    await publish(ines, 'Post comment');
    await expect(cardOf(greta, 'Fish & <chips>, on my way!').getByText('5 Attachments')).toBeVisible();

    // Part of the text is enough, because hasText looks for a substring. After the edit below, the
    // full new text is needed, since "With vinegar" would match the old version too.
    const own = cardOf(ines, 'on my way!');
    await own.getByRole('button', { name: 'Reply to Ines' }).click();
    await writer(own).pressSequentially('With vinegar', { delay: 50 });
    await publish(ines, 'Post reply');
    await expect(cardOf(greta, 'With vinegar')).toBeVisible();

    await cardOf(ines, 'With vinegar').getByRole('button', { name: 'More', exact: true }).click();
    await ines.getByRole('menuitem', { name: 'Edit comment' }).click();
    await writer(ines).press('End');
    await writer(ines).pressSequentially(' and salt', { delay: 50 });
    await publish(ines, 'Update comment');
    await expect(cardOf(greta, 'With vinegar and salt')).toBeVisible();

    const written = () =>
      platform.database.all('SELECT body, draft FROM comments WHERE id > ? AND NOT deleted', newest?.id ?? 0);
    // Publishing happened three times, but two rows are expected because the edit changes the
    // reply's row. A comment that was sent twice or a leftover draft would be an additional entry
    // and fail the comparison.
    await expect.poll(written).toEqual([
      { body: '<p>Fish &amp; &lt;chips&gt;, on my way!</p>', draft: 0 },
      { body: '<p>With vinegar and salt</p>', draft: 0 },
    ]);
  });

  test('text that never reached the server survives a reload until the member discards it', async ({
    signIn,
  }) => {
    const ines = await signIn('ines');
    await openComposer(ines);
    await ines.route(/op=.*Comment/, (route) => route.abort());
    // Listening starts before the typing, otherwise the failed request could be over before anyone
    // waits for it.
    const failure = ines.waitForEvent('requestfailed');
    await writer(ines).pressSequentially('The tide is early');
    await failure;
    // The pattern also matches GetPostComments, so it has to go before the reload, or the thread
    // couldn't load either.
    await ines.unroute(/op=.*Comment/);
    await ines.reload();
    await expect(writer(ines)).toHaveText('The tide is early');

    // Now only the deletion fails. The text has to stay until the server has confirmed the
    // discarding, so the first click changes nothing and the second empties the field.
    await ines.route(/op=DeletePostComment/, (route) => route.abort());
    await ines.getByRole('button', { name: 'Discard draft' }).click();
    await expect(ines.getByText('The server can’t be reached. Please try again.')).toBeVisible();
    await expect(writer(ines)).toHaveText('The tide is early');
    await ines.unroute(/op=DeletePostComment/);
    await ines.getByRole('button', { name: 'Discard draft' }).click();
    await expect(ines.getByText('Draft discarded')).toBeVisible();
    await expect(writer(ines)).toHaveText('');
  });
});

test("changes by other members don't affect a comment that is being written", async ({ signIn }) => {
  const [ines, greta] = [await signIn('ines'), await signIn('greta')];
  await openComposer(ines);
  await writer(ines).pressSequentially('I was about to say');
  await greta.goto(ines.url());
  await comment(greta, 'Me first');
  // Each change has to show up on Ines's page before her text is checked. Otherwise the check
  // could pass simply because the update hadn't arrived yet.
  await expect(cardOf(ines, 'Me first')).toBeVisible();

  await greta.getByRole('button', { name: 'Edit', exact: true }).first().click();
  await greta.getByLabel('Title').fill('Another title');
  await greta.getByRole('button', { name: 'Publish changes' }).click();
  await expect(ines.getByRole('heading', { name: 'Another title' })).toBeVisible();
  await writer(ines).press('End');
  await writer(ines).pressSequentially(' the same');
  await expect(writer(ines)).toHaveText('I was about to say the same');

  await greta.getByRole('switch', { name: 'Enable comments' }).click();
  await expect(ines.getByText('Comments are turned off')).toBeVisible();
  // Her button still works after comments were turned off. The refusal comes as a message, and the
  // text stays in the field.
  await ines.getByRole('button', { name: 'Post comment' }).click();
  await expect(ines.getByText('Comments are closed on this post.')).toBeVisible();
  await expect(writer(ines)).toHaveText('I was about to say the same');

  await greta.getByRole('button', { name: 'More', exact: true }).first().click();
  await greta.getByRole('menuitem', { name: 'Delete post' }).click();
  await greta.getByRole('button', { name: 'Delete post' }).click();
  await expect(ines.getByText('This post no longer exists.')).toBeVisible();
  await expect(writer(ines)).toHaveText('I was about to say the same');
});

test('a reply can be finished after its parent comment was deleted', async ({ signIn, platform }) => {
  const ines = await signIn('ines');
  await openComposer(ines);
  // Renamed because the imported comment fixture has the same name. The colleague acts without a
  // page of her own in this test.
  const { run, comment: write } = colleague(platform, 'greta');
  await write(Number(ines.url().split('/').pop()), 'Short-lived');
  await cardOf(ines, 'Short-lived').getByRole('button', { name: 'Reply to Greta' }).click();
  await writer(ines).pressSequentially('What I meant');
  // The button shows that the reply has a draft by now, so the parent is deleted underneath a
  // reply that has been started.
  await expect(ines.getByRole('button', { name: 'Discard draft' })).toBeVisible();
  const { id } = platform.database.one<{ id: number }>(
    "SELECT id FROM comments WHERE body = 'Short-lived'",
  ) ?? { id: 0 };
  await run('mutation ($id: Int!) { deletePostComment(commentId: $id) { id } }', { id });
  // For a reply the button is called "Post reply". Waiting for "Post comment" therefore also waits
  // until the page has noticed that the parent is gone.
  await ines.getByRole('button', { name: 'Post comment' }).click();
  await expect(cardOf(ines, 'What I meant')).toBeVisible();
});

test('a second tab and a reload keep the whole text', async ({ signIn, platform }) => {
  const ines = await signIn('ines');
  await openComposer(ines);
  await writer(ines).pressSequentially('One text');
  const draft = "SELECT id FROM comments WHERE draft AND body LIKE '%One text%'";
  // The second tab can show the draft only if it exists, so it is opened after the row was found.
  await expect.poll(() => platform.database.all(draft)).toHaveLength(1);
  const other = await ines.context().newPage();
  await other.goto(ines.url());
  await expect(writer(other)).toHaveText('One text');
  await other.getByRole('button', { name: 'Discard draft' }).click();
  await expect(other.getByText('Draft discarded')).toBeVisible();
  // The other tab has discarded the draft, but this one still holds "One text". Typing on must
  // publish all of it, not just the part added afterwards.
  await writer(ines).press('End');
  await writer(ines).pressSequentially(' in two tabs');
  await ines.getByRole('button', { name: 'Post comment' }).click();
  await expect(cardOf(other, 'One text in two tabs')).toBeVisible();

  const edit = async () => {
    await cardOf(ines, 'One text in two tabs').getByRole('button', { name: 'More', exact: true }).click();
    await ines.getByRole('menuitem', { name: 'Edit comment' }).click();
  };
  await edit();
  await writer(ines).press('End');
  await writer(ines).pressSequentially(', edited');
  await expect(ines.getByRole('button', { name: 'Update comment' })).toBeEnabled();
  // Reloads with the edit unpublished. It must be offered again when the comment is next edited.
  await ines.reload();
  await edit();
  await expect(writer(ines)).toHaveText('One text in two tabs, edited');

  platform.database.run(
    "UPDATE comments SET body = '<p>Changed on the phone</p>' WHERE body LIKE '%two tabs%'",
  );
  await ines.reload();
  // The helper edit() can't be used here, since it looks for the card by its former text.
  await cardOf(ines, 'Changed on the phone').getByRole('button', { name: 'More', exact: true }).click();
  await ines.getByRole('menuitem', { name: 'Edit comment' }).click();
  await expect(writer(ines)).toHaveText('One text in two tabs, edited');
  // Updating stays blocked until the member chooses between her unpublished edit and the newer
  // text.
  await expect(ines.getByRole('button', { name: 'Update comment' })).toBeDisabled();
  await ines.getByRole('button', { name: 'Use this version' }).click();
  await expect(writer(ines)).toHaveText('Changed on the phone');
});

test('typing before the comments have loaded loses neither the input nor an earlier draft', async ({
  signIn,
  platform,
}) => {
  const ines = await signIn('ines');
  // Comparing the whole list also proves that there is just one draft with this text. Waiting for
  // the page as well keeps the next reload from interrupting a save.
  const isSaved = async (text: string) => {
    const drafts = () =>
      platform.database.all("SELECT body FROM comments WHERE draft AND body LIKE '%Begun%'");
    await expect.poll(drafts).toEqual([{ body: `<p>${text}</p>` }]);
    await allIsSaved(ines);
  };
  await ines.goto('/posts/3');
  await ines.getByRole('button', { name: /^Comment/ }).click();
  await writer(ines).pressSequentially('Begun');
  await isSaved('Begun');
  /** Reloads the page and clicks "Comment". Returns the function that lets the comments load. */
  const beginEarly = async () => {
    // A placeholder that satisfies TypeScript; the promise's callback runs at once and replaces it
    // before the function is returned.
    let arrive = () => {};
    const comments = new Promise<void>((resolve) => {
      arrive = resolve;
    });
    await ines.route(/op=GetPostComments/, async (route) => {
      await comments;
      await route.continue();
    });
    await ines.reload();
    await ines.getByRole('button', { name: /^Comment/ }).click();
    // The callers type with the page's keyboard, which reaches whatever has the focus.
    await expect(writer(ines)).toBeFocused();
    return arrive;
  };

  // Calls the returned function immediately, so the comments arrive before anything is typed and
  // the earlier draft fills the field.
  (await beginEarly())();
  await expect(writer(ines)).toHaveText('Begun');
  await ines.keyboard.type(' here');
  await isSaved('Begun here');

  // This time the typing comes first. "Another" becomes a comment of its own, and "Begun here"
  // returns to the field once that is published.
  const arrive = await beginEarly();
  await ines.keyboard.type('Another');
  arrive();
  await ines.getByRole('button', { name: 'Post comment' }).click();
  await expect(cardOf(ines, 'Another')).toBeVisible();
  await expect(writer(ines)).toHaveText('Begun here');
});

test("an old tab doesn't overwrite a comment draft that was continued on another device", async ({
  signIn,
  platform,
}) => {
  const ines = await signIn('ines');
  // Has to happen before the page loads, so that the page's timers use the clock that is moved
  // forward later.
  await ines.clock.install();
  await openComposer(ines);
  await writer(ines).pressSequentially('Milk');
  const stored = () => platform.database.all("SELECT body FROM comments WHERE draft AND body LIKE '%Milk%'");
  await expect.poll(stored).toEqual([{ body: '<p>Milk</p>' }]);
  // A save that was still under way could collide with the following change to the row.
  await allIsSaved(ines);
  platform.database.run("UPDATE comments SET body = '<p>Milk, bread</p>' WHERE body = '<p>Milk</p>'");

  await ines.clock.fastForward('05:00');
  await writer(ines).press('End');
  await writer(ines).pressSequentially(', tea');
  const keepMine = ines.getByRole('button', { name: 'Keep mine' });
  await expect(keepMine).toBeVisible();
  // Saving is retried until it counts as rejected, which must not decide for the member.
  for (const delay of ['00:05', '00:09']) {
    const checked = ines.waitForResponse(/op=GetPostComments/);
    await ines.clock.fastForward(delay);
    await checked;
  }
  // Compared once, without polling: after both checks the text from the other device must still be
  // untouched.
  expect(stored()).toEqual([{ body: '<p>Milk, bread</p>' }]);
  await keepMine.click();
  await expect.poll(stored).toEqual([{ body: '<p>Milk, tea</p>' }]);
  await allIsSaved(ines);
  platform.database.run("UPDATE comments SET body = '<p>Milk, jam</p>' WHERE body = '<p>Milk, tea</p>'");
  await ines.clock.fastForward('05:00');
  await ines.getByRole('button', { name: 'Post comment' }).click();
  const useNewer = ines.getByRole('button', { name: 'Use this version' });
  await expect(useNewer).toBeVisible();
  // Typing goes on while the choice is open. Choosing the newer version drops the "!", so the
  // field reads "Milk, jam" and not "Milk, jam!".
  const found = ines.waitForResponse(/op=GetPostComments/);
  await writer(ines).pressSequentially('!');
  await found;
  await useNewer.click();
  await expect(writer(ines)).toHaveText('Milk, jam');
  await ines.getByRole('button', { name: 'Post comment' }).click();
  await expect(cardOf(ines, 'Milk, jam')).toBeVisible();
});

test('a comment can be published while its draft is being created', async ({ signIn }) => {
  const ines = await signIn('ines');
  await openComposer(ines);
  await ines.route(/op=CreatePostCommentDraft/, async (route) => {
    await setTimeout(1000);
    await route.continue();
  });
  // The thread as it was before arrives afterwards.
  await ines.route(/op=GetPostComments/, async (route) => {
    // Fetched at once but delivered two seconds later, so the page receives a thread that may lack
    // the new comment.
    const response = await route.fetch();
    await setTimeout(2000);
    await route.fulfill({ response });
  });
  // Resolves when the request is issued, while the handler above holds it for another second. The
  // click on the button falls into that gap.
  const creation = ines.waitForRequest(/op=CreatePostCommentDraft/);
  await writer(ines).fill('On my way');
  await creation;
  await ines.getByRole('button', { name: 'Post comment' }).click();
  await expect(cardOf(ines, 'On my way')).toBeVisible();
});

test('removing a file stops its upload', async ({ signIn }) => {
  const ines = await signIn('ines');
  await openComposer(ines);
  // Never responds.
  await ines.route('**/attachments.json*', () => undefined);
  await ines.locator('input[type=file]').last().setInputFiles(FILES.slice(0, 1));
  // The upload is never answered, so this event can come only from the request being cancelled.
  const stopped = ines.waitForEvent('requestfailed', (request) => request.url().includes('attachments.json'));
  await ines.getByRole('button', { name: 'Remove', exact: true }).click();
  await stopped;
});

test('emptying a comment draft keeps the comment if it was published on another device', async ({
  signIn,
  platform,
}) => {
  const ines = await signIn('ines');
  await openComposer(ines);
  await writer(ines).pressSequentially('Tea');
  const stored = () => platform.database.all("SELECT deleted FROM comments WHERE body = '<p>Tea</p>'");
  await expect.poll(stored).toEqual([{ deleted: 0 }]);
  await allIsSaved(ines);
  platform.database.run("UPDATE comments SET draft = 0 WHERE body = '<p>Tea</p>'");
  await writer(ines).fill('');
  // The message shows that the server has answered; only then does it mean something that the row
  // isn't deleted.
  await expect(ines.getByText('This draft has already been published')).toBeVisible();
  expect(stored()).toEqual([{ deleted: 0 }]);
});
