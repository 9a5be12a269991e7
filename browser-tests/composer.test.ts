/*
 * Exercises the composer for posts, from the first words to publishing, closing, sharing and
 * moving a draft, and checks the outcome on the page, for other members and in the database. Tests
 * open it with startPost, fill it with choose and write, and frequently wait for "Draft Saved!"
 * before they interfere. Interference means a slow or cut connection, a held response, a second
 * tab or device, or SQL that alters the draft unnoticed by the page. The wait matters because
 * those steps need a stored draft to act on.
 */
import type { Locator, Page, Route } from '@playwright/test';
import { allIsSaved, expect as expectSoon, publishPost, test } from './fixtures';
import { cutConnection, FILES, slowNetwork } from './slowNetwork';

/** Typing is slow on a busy machine. */
const expect = expectSoon.configure({ timeout: 15_000 });
test.slow();

/**
 * Locators are evaluated anew on each use. One composer constant therefore keeps working after a
 * reload, or after the drawer was closed and opened again.
 */
const composerOf = (member: Page) => member.locator('#right-drawer');
const bodyOf = (composer: Locator) => composer.locator('[contenteditable=true]').first();

/**
 * The field is looked up inside the given place but the option on the whole page, so the list of
 * options may be rendered outside the form or dialog. Exact names avoid matching a longer label
 * that contains the same words.
 */
async function choose(place: Locator, field: string, option: string) {
  await place.getByLabel(field, { exact: true }).click();
  await place.page().getByRole('option', { name: option, exact: true }).click();
}

/**
 * Leaves the folder open. Tests choose one themselves, or switch to the private tab, where they
 * need none.
 */
async function startPost(member: Page, address = '/rooms/1') {
  await member.goto(address);
  await member.getByRole('button', { name: 'New post' }).click();
  return composerOf(member);
}

/**
 * The click moves the focus into the body, which the keyboard then types into. With an empty text
 * that is all it does, so a caller can continue typing there.
 */
async function write(composer: Locator, title: string, text: string) {
  await composer.getByLabel('Title').fill(title);
  await bodyOf(composer).click();
  await composer.page().keyboard.type(text);
}

test.describe('on a slow network', () => {
  test.use({ allowedConsoleMessages: [/Failed to load resource/] });

  test('a post and its files are published once, as written', async ({ signIn, platform }) => {
    const ines = await signIn('ines');
    await ines.goto('/rooms/1');
    const open = ines.getByRole('button', { name: 'New post' });
    await expect(open).toBeVisible();
    // The room is loaded at normal speed first; the slowdown covers everything from opening the
    // composer onwards.
    await slowNetwork(ines);
    await open.click();
    const composer = composerOf(ines);
    await choose(composer, 'Folder', 'News');
    await write(composer, 'Fish & chips', 'Come and see it. ');
    await composer.locator('input[type=file]').last().setInputFiles(FILES);
    // Choosing files may move the focus, so the cursor is put back at the end of the text. The
    // trailing space typed earlier makes the two sentences join correctly.
    await bodyOf(composer).press('End');
    await ines.keyboard.type('It is long.');

    // Each round retries a failed upload if there is one, then tries to publish. Reaching the
    // post's address ends the loop; a click that fails or a page that stays put leads to another
    // round. No timeout is given, so the limit of the whole test applies.
    await expect(async () => {
      for (const name of ['Retry upload', 'Publish']) {
        const button = composer.getByRole('button', { name }).first();
        if (await button.isVisible()) await button.click({ timeout: 500 });
      }
      await expect(ines).toHaveURL(/rooms\/1\/posts\/\d+/, { timeout: 2000 });
    }).toPass();

    // Greta loads the post from the server, so she sees what was stored and not what Ines's page
    // remembers.
    const greta = await signIn('greta');
    await greta.goto(ines.url());
    await expect(greta.getByRole('heading', { name: 'Fish & chips' })).toBeVisible();
    await expect(greta.getByText('Come and see it. It is long.', { exact: true })).toBeVisible();
    await expect(greta.getByText('5 Attachments')).toBeVisible();
    // Several clicks on "Publish" may have been needed. Exactly one published row shows that they
    // didn't create a second post.
    const sql = "SELECT draft FROM posts WHERE title LIKE 'Fish%' AND NOT draft";
    expect(platform.database.all(sql)).toHaveLength(1);
  });

  test('after a lost response, the composer reports a failure only once the server confirms it', async ({
    signIn,
  }) => {
    const ines = await signIn('ines');
    const composer = await startPost(ines);
    await choose(composer, 'Folder', 'News');
    await write(composer, 'Low tide', 'At nine');
    await expect(composer.getByText('Draft Saved!')).toBeVisible();
    // The flag decides whether the request reaches the server before the connection is cut. Either
    // way the composer can't know the outcome yet, so it may report the lost connection but not a
    // failed publication. Only after mending can it find out.
    const publish = async (hasArrived: boolean) => {
      const mend = await cutConnection(ines, { hasArrived });
      await publishPost(composer);
      await expect(ines.getByText('The connection was lost while publishing.')).toBeVisible();
      await expect(ines.getByText('Error publishing post.')).toBeHidden();
      await mend();
    };
    // The post didn't arrive, so the failure is now certain and the text is still there. The
    // message has to disappear again before the next call, which expects it to be hidden.
    await publish(false);
    await expect(ines.getByText('Error publishing post.')).toBeVisible();
    await expect(bodyOf(composer)).toHaveText('At nine');
    await expect(ines.getByText('Error publishing post.')).toBeHidden();
    // This time only the response was lost. Without another click, the page must discover that the
    // post exists and open it.
    await publish(true);
    await expect(ines.getByRole('heading', { name: 'Low tide', level: 1 })).toBeVisible();
  });
});

test('a private post reaches only its recipients, and can be written with the keyboard alone', async ({
  signIn,
}) => {
  const [ines, tomas, greta] = [await signIn('ines'), await signIn('tomas'), await signIn('greta')];
  const composer = await startPost(ines);
  await composer.getByRole('tab', { name: 'Private' }).press('Enter');
  await composer.getByLabel('Title').fill('Birthday cake');
  // The toolbar is awaited before Tab is pressed, because the key should move from the title into
  // the editor.
  await expect(composer.getByRole('toolbar', { name: 'Formatting' })).toBeVisible();
  await ines.keyboard.press('Tab');
  await ines.keyboard.type('Shall we bake one?');
  await publishPost(composer);
  await expect(composer.getByText('Add at least one recipient.')).toBeVisible();

  await composer.getByLabel('To', { exact: true }).focus();
  // Matches no member and is accepted as an email address when the field is left with Tab.
  await ines.keyboard.type('anna@elsewhere.example');
  await ines.keyboard.press('Tab');
  await expect(composer.getByText('anna@elsewhere.example')).toBeVisible();
  await composer.getByLabel('To', { exact: true }).focus();
  await ines.keyboard.type('Tomas');
  // The arrow key has nothing to select until the suggestions are shown.
  await expect(ines.getByRole('option', { name: 'Tomas Lindqvist' })).toBeVisible();
  await ines.keyboard.press('ArrowUp');
  await ines.keyboard.press('Enter');
  // A full name matches a member and must not be taken for an email address.
  await ines.keyboard.type('vera jankovic');
  await ines.keyboard.press('Enter');
  await expect(composer.getByText('Vera Jankovic')).toBeVisible();
  await expect(composer.getByText('Draft Saved!')).toBeVisible();
  await publishPost(composer);
  await expect(ines).toHaveURL(/private_posts\/\d+/);

  await tomas.goto(ines.url());
  await expect(tomas.getByText('Shall we bake one?')).toBeVisible();
  await ines.getByRole('button', { name: 'Edit', exact: true }).click();
  // Searches within the article, as the form for editing a published post is there and not in the
  // drawer.
  await ines.locator('article').getByLabel('Title').fill('Birthday cake for Greta');
  await ines.getByRole('button', { name: 'Publish changes' }).click();
  await expect(tomas.getByRole('heading', { name: 'Birthday cake for Greta' })).toBeVisible();
  await greta.goto('/private_posts');
  // The new title mentions Greta, but she isn't a recipient. The shorter text matches the title
  // before and after the edit.
  await expect(greta.getByText('Birthday cake')).toBeHidden();
});

test('closing the composer asks before text is lost, and a draft continues where it was left', async ({
  signIn,
}) => {
  const ines = await signIn('ines');
  const composer = await startPost(ines);
  const close = composer.getByRole('button', { name: 'Close' });
  await composer.getByRole('tab', { name: 'Private' }).click();
  await composer.getByLabel('Title').fill('For nobody yet');
  await close.click();
  await expect(ines.getByRole('button', { name: 'Cancel' })).toBeVisible();
  // Escape and "Cancel" must both return to the composer with nothing lost, so closing is tried
  // twice.
  await ines.keyboard.press('Escape');
  await close.click();
  await ines.getByRole('button', { name: 'Cancel' }).click();
  await expect(composer.getByLabel('Title')).toHaveValue('For nobody yet');
  // No "Draft Saved!" was awaited before this reload; the title has to be restored all the same.
  await ines.reload();
  await ines.getByRole('button', { name: 'New post' }).click();
  await expect(composer.getByLabel('Title')).toHaveValue('For nobody yet');
  await close.click();
  await ines.getByRole('button', { name: 'Confirm' }).click();
  await expect(composer.getByLabel('Title')).toBeHidden();

  await ines.getByRole('button', { name: 'New post' }).click();
  await choose(composer, 'Folder', 'News');
  await write(composer, 'Half a thought', 'First this');
  await expect(composer.getByRole('button', { name: 'Publish' })).toBeInViewport();
  await expect(composer.getByText('Draft Saved!')).toBeVisible();
  // Typed after the last confirmed save. The test later expects "First this, then that", so
  // closing mustn't drop the newer words.
  await ines.keyboard.type(', then that');
  // Catches the upload and holds it: the route's handler is the promise's resolve function, so the
  // request stays open until continue() is called below. The handler remains in place, and a
  // further upload on this page would never be answered.
  const stopped = await new Promise<Route>((resolve) => {
    void ines.route('**/attachments.json*', resolve);
    void composer.locator('input[type=file]').last().setInputFiles(FILES.slice(0, 1));
  });
  await close.click();
  await expect(ines.getByText('Some files haven’t been uploaded yet.')).toBeVisible();
  await ines.keyboard.press('Escape');
  await stopped.continue();
  // The caption field shows that the upload is complete, so closing now offers to keep the draft
  // and no longer warns about files.
  await expect(composer.getByLabel('Add a caption: menu.txt')).toBeVisible();
  await close.click();
  await ines.getByRole('button', { name: 'Keep draft' }).click();

  await ines.goto('/posts?status=draft');
  await ines.getByText('Half a thought').click();
  await expect(bodyOf(composer)).toHaveText('First this, then that');
  await expect(composer.getByLabel('Add a caption: menu.txt')).toBeVisible();
  // A draft that was saved as a post can't be turned into a private one.
  await expect(composer.getByRole('tab', { name: 'Private' })).toBeDisabled();
  await close.click();
  await ines.getByRole('button', { name: 'Discard draft' }).click();
  await expect(ines.getByText('Half a thought')).toBeHidden();
});

test('sharing a post opens a composer of its own and keeps the post being written', async ({ signIn }) => {
  const ines = await signIn('ines');
  await ines.goto('/rooms/1');
  await ines.getByText('Welcome back to the canteen').first().click();
  const composer = composerOf(ines);
  const title = composer.getByLabel('Title');
  // At this width the composer covers the post's actions.
  const button = ines.getByRole('button', { name: 'Share post', includeHidden: true }).first();
  // Sends the event straight to the button. An ordinary click would wait for the button to be
  // uncovered, which doesn't happen while the composer is open.
  const share = () => button.dispatchEvent('click');

  await ines.getByRole('button', { name: 'New post' }).click();
  await composer.getByRole('tab', { name: 'Private' }).click();
  await title.fill('For nobody yet');
  // The private text isn't finished, so sharing asks first. Cancelling must leave it in the
  // composer.
  await share();
  await ines.getByRole('button', { name: 'Cancel' }).click();
  await expect(title).toHaveValue('For nobody yet');
  await composer.getByRole('tab', { name: 'Post', exact: true }).click();
  await choose(composer, 'Folder', 'News');
  await expect(composer.getByText('Draft Saved!')).toBeVisible();

  // With a folder chosen the first text is a saved draft, so the shared post replaces it in the
  // composer without a question.
  await share();
  await expect(title).toHaveValue(/^Welcome back to the canteen/);
  // Nothing was changed in the shared post, so the composer closes at once. The earlier draft must
  // still be in the list.
  await composer.getByRole('button', { name: 'Close' }).click();
  await expect(title).toBeHidden();
  await ines.goto('/posts?status=draft');
  await expect(ines.getByText('For nobody yet')).toBeVisible();
});

test('a reload and a second tab keep the latest text', async ({ signIn }) => {
  const first = await signIn('ines');
  await startPost(first);
  await choose(composerOf(first), 'Folder', 'News');
  await write(composerOf(first), 'In two tabs', '');
  await expect(composerOf(first).getByText('Draft Saved!')).toBeVisible();
  // Reloaded right after typing, without waiting for a save.
  await first.keyboard.type('One');
  await first.reload();

  const second = await first.context().newPage();
  // Each step lists the tab, the text it must find and what it adds. The first tab finds "One" and
  // adds " two", the second finds "One two" and adds " three", and the first then has to show all
  // three words. There is deliberately no wait for saving between the steps.
  for (const [tab, text, word] of [
    [first, 'One', ' two'],
    [second, 'One two', ' three'],
    [first, 'One two three', ''],
  ] as const) {
    await tab.goto('/posts?status=draft');
    await tab.getByText('In two tabs').click();
    await expect(bodyOf(composerOf(tab))).toHaveText(text);
    await bodyOf(composerOf(tab)).press('Control+End');
    await tab.keyboard.type(word);
  }
  // The first tab opened the draft last, so the second one has to give it up and close its
  // composer.
  await expect(second.getByText('This draft is now open in another tab.')).toBeVisible();
  await expect(composerOf(second).getByLabel('Title')).toBeHidden();
});

test("an old composer doesn't overwrite a draft that was continued on another device", async ({
  signIn,
  platform,
}) => {
  const ines = await signIn('ines');
  await ines.clock.install();
  const composer = await startPost(ines);
  await choose(composer, 'Folder', 'News');
  await write(composer, 'Shopping', 'Milk');
  await expect(composer.getByText('Draft Saved!')).toBeVisible();
  const stored = () =>
    platform.database.one<{ fields: string }>("SELECT fields FROM posts WHERE title = 'Shopping'")?.fields;
  // The body is stored within the fields column together with other values, so the checks look for
  // a part of it and the SQL replaces only the word.
  await expect.poll(stored).toContain('Milk');
  await allIsSaved(ines);
  platform.database.run(
    "UPDATE posts SET fields = replace(fields, 'Milk', 'Milk, bread') WHERE title = 'Shopping'",
  );

  // Jumps ahead five minutes, so the page behaves like one that has been left open for a while.
  await ines.clock.fastForward('05:00');
  await bodyOf(composer).press('End');
  await ines.keyboard.type(', tea');
  await expect(composer.getByText('Milk, bread')).toBeVisible();
  // Publishing is refused while two versions exist, and the stored text must not change. Only the
  // choice below resolves it.
  await publishPost(composer);
  await expect(composer.getByText('Choose one of the two versions first.')).toBeVisible();
  expect(stored()).toContain('Milk, bread');
  await composer.getByRole('button', { name: 'Use this version' }).click();
  await expect(bodyOf(composer)).toHaveText('Milk, bread');
  await bodyOf(composer).press('End');
  // Choosing the other version dropped the first ", tea". It is typed again, this time after
  // "Milk, bread".
  await ines.keyboard.type(', tea');
  await publishPost(composer);
  await expect(ines.locator('article').getByText('Milk, bread, tea')).toBeVisible();
});

test('files that were added to a draft on two devices are all published', async ({ signIn, platform }) => {
  // The same member signs in twice, as opposed to opening a second tab in one browser context.
  const [desk, phone] = [await signIn('ines'), await signIn('ines')];
  const attach = async (device: Page, file: (typeof FILES)[number]) => {
    await composerOf(device).locator('input[type=file]').last().setInputFiles(file);
    await expect(device.getByLabel(`Add a caption: ${file.name}`)).toBeVisible();
    // A file counts as attached only when its row points to a post. Together with the two messages
    // on the page, this makes sure that one device has finished before the other begins.
    const saved = 'SELECT 1 FROM attachments WHERE name = ? AND post_id IS NOT NULL';
    await expect.poll(() => platform.database.all(saved, file.name)).toHaveLength(1);
    await expect(composerOf(device).getByText('Draft Saved!')).toBeVisible();
  };
  await startPost(desk);
  await choose(composerOf(desk), 'Folder', 'News');
  await composerOf(desk).getByLabel('Title').fill('Open day');
  await expect(composerOf(desk).getByText('Draft Saved!')).toBeVisible();
  await phone.goto('/posts?status=draft');
  await phone.getByText('Open day').click();
  await expect(composerOf(phone).getByLabel('Title')).toBeVisible();
  // The cast tells TypeScript that the first two entries exist; nothing checks it at run time.
  const [menu, prices] = FILES as [(typeof FILES)[number], (typeof FILES)[number]];
  await attach(desk, menu);
  await attach(phone, prices);
  // The desk publishes although the second file was added on the phone. Both must appear, so its
  // own list of files may not replace the stored one.
  await publishPost(composerOf(desk));
  await expect(desk.getByRole('heading', { name: 'Open day' })).toBeVisible();
  for (const { name } of [menu, prices]) await expect(desk.getByText(name)).toBeVisible();
});

test('a post is published as it is on screen while an earlier version is still being saved', async ({
  signIn,
  platform,
}) => {
  const ines = await signIn('ines');
  const composer = await startPost(ines);
  await choose(composer, 'Folder', 'News');
  await write(composer, 'Menu', 'Soup');
  await expect(composer.getByText('Draft Saved!')).toBeVisible();
  // The server saves immediately, but the page learns of it four seconds later. The database is
  // thus ahead of what the composer believes to be saved.
  await ines.route(/op=UpdatePostDraft/, async (route) => {
    const response = await route.fetch();
    await new Promise((resolve) => setTimeout(resolve, 4000));
    // By then the page may have given up the request, and fulfilling it would fail. That must not
    // break the test.
    await route.fulfill({ response }).catch(() => undefined);
  });
  await composer.locator('input[type=file]').last().setInputFiles(FILES.slice(0, 1));
  const files = () =>
    platform.database.all('SELECT 1 FROM attachments WHERE post_id = (SELECT max(id) FROM posts)');
  // The stored draft has to contain the file first, otherwise its absence at the end would prove
  // nothing.
  await expect.poll(files).toHaveLength(1);
  // With the keyboard: while the composer's header folds, a mouse could miss the buttons.
  await composer.getByRole('button', { name: 'Options' }).press('Enter');
  await composer.getByRole('button', { name: 'Remove', exact: true }).press('Enter');
  await bodyOf(composer).press('Control+a');
  await ines.keyboard.type('Cake');
  await publishPost(composer);
  await expect(ines.locator('article').getByText('Cake', { exact: true })).toBeVisible();
  // The server last knew "Soup" with one file, the screen showed "Cake" with none. The published
  // post must match the screen, so no attachment may be left.
  expect(files()).toEqual([]);
});

test('text that is typed after the draft was discarded on another device starts a new draft', async ({
  signIn,
  platform,
}) => {
  const [desk, phone] = [await signIn('ines'), await signIn('ines')];
  const composer = await startPost(desk);
  await choose(composer, 'Folder', 'News');
  await write(composer, 'Shopping', 'Milk');
  await expect(composer.getByText('Draft Saved!')).toBeVisible();
  await allIsSaved(desk);
  await phone.goto('/posts?status=draft');
  await phone.getByText('Shopping').click();
  await expect(composerOf(phone).getByLabel('Title')).toHaveValue('Shopping');
  await composerOf(phone).getByRole('button', { name: 'Close' }).click();
  await phone.getByRole('button', { name: 'Discard draft' }).click();
  // Ordered by id, so the discarded draft comes before the one that replaces it.
  const drafts = () =>
    platform.database.all("SELECT deleted FROM posts WHERE title = 'Shopping' AND draft ORDER BY id");
  await expect.poll(drafts).toEqual([{ deleted: 1 }]);

  await bodyOf(composer).press('End');
  await desk.keyboard.type(', tea');
  // The old row stays deleted and a second one appears. Typing mustn't bring back what was
  // discarded elsewhere, and the new draft takes over the title and the earlier text.
  await expect.poll(drafts).toEqual([{ deleted: 1 }, { deleted: 0 }]);
  await expect(composer.getByLabel('Title')).toHaveValue('Shopping');
  await publishPost(composer);
  await expect(desk.locator('article').getByText('Milk, tea')).toBeVisible();
});

test('followers of the room are notified of a post, unless the author turns notifications off', async ({
  signIn,
  platform,
}) => {
  const ines = await signIn('ines');
  // Both cases run in one test: the silent post must have no notifications and the other at least
  // one. The titles are equal, so the rows are found by the id in the address.
  for (const isSilent of [true, false]) {
    const composer = await startPost(ines);
    await choose(composer, 'Folder', 'News');
    await composer.getByLabel('Title').fill('Hear, hear');
    if (isSilent) await composer.getByLabel('Do not notify anyone').check();
    await publishPost(composer);
    await expect(ines.getByRole('heading', { name: 'Hear, hear' })).toBeVisible();
    const postId = Number(ines.url().split('/').pop());
    const sql = 'SELECT member_id FROM notifications WHERE post_id = ?';
    expect(platform.database.all(sql, postId).length > 0).toBe(!isSilent);
  }
});

test('a rejected post shows the reason and keeps the text, which can go to another room', async ({
  signIn,
  platform,
}) => {
  const ines = await signIn('ines');
  const composer = await startPost(ines);
  await choose(composer, 'Folder', 'News');
  await bodyOf(composer).click();
  await ines.keyboard.type('Untitled');
  await publishPost(composer);
  await expect(composer.getByText('Title is required')).toBeVisible();

  await composer.getByLabel('Title').fill('Too late');
  await expect(composer.getByText('Draft Saved!')).toBeVisible();
  // Takes away Ines's access after the draft was saved: she is no longer a member, and the room is
  // no longer open to others.
  platform.database.run('DELETE FROM room_members WHERE room_id = 1');
  platform.database.run('UPDATE rooms SET is_private = 1 WHERE id = 1');
  await publishPost(composer);
  // The pattern requires the server's reason after the general message, not just the message.
  await expect(ines.getByText(/Error publishing post\. .*have access/)).toBeVisible();
  await expect(composer.getByLabel('Title')).toHaveValue('Too late');
  await expect(bodyOf(composer)).toHaveText('Untitled');

  // The draft stays in the list even though its room is no longer visible.
  await ines.goto('/posts?status=draft');
  await ines.getByText('Too late').click();
  await composer.getByRole('button', { name: 'Change' }).click();
  // The dialog is passed as the place, because the composer behind it may have a field with the
  // same label.
  await choose(ines.getByRole('dialog'), 'Room', 'Ferry Crews');
  await choose(ines.getByRole('dialog'), 'Folder', 'General');
  await publishPost(composer);
  await expect(ines.getByRole('heading', { name: 'Too late' })).toBeVisible();
  await expect(ines.getByText('Untitled')).toBeVisible();
});

test('a draft keeps its text in another room, or starts over if the form there has other fields', async ({
  signIn,
}) => {
  const ines = await signIn('ines');
  const composer = await startPost(ines);
  await choose(composer, 'Folder', 'News');
  await write(composer, 'On the move', 'With all its words');
  const moveTo = async (room: string, folder: string) => {
    await composer.getByRole('button', { name: 'Change' }).click();
    await choose(ines.getByRole('dialog'), 'Room', room);
    await choose(ines.getByRole('dialog'), 'Folder', folder);
  };
  // The form in this folder has the same fields, so the draft moves without a question.
  await moveTo('Ferry Crews', 'Questions');
  await expect(composer.getByText('Ferry Crews', { exact: true })).toBeVisible();
  await expect(bodyOf(composer)).toHaveText('With all its words');

  await moveTo('Season Opening', 'To Do');
  // This folder has a different form, so the move needs a decision. Cancelling leaves the draft in
  // Ferry Crews, where it is published next.
  await ines.getByRole('button', { name: 'Cancel' }).click();
  await publishPost(composer);
  await expect(ines.getByRole('heading', { name: 'On the move' })).toBeVisible();
  await expect(ines.getByText('Ferry Crews').last()).toBeVisible();

  await ines.getByRole('button', { name: 'New post' }).click();
  await choose(composer, 'Folder', 'News');
  await composer.getByLabel('Title').fill('Something to do');
  await moveTo('Season Opening', 'To Do');
  await ines.getByRole('button', { name: 'Discard draft and start over there' }).click();
  // Starting over empties the title, too; nothing is carried across to the other form.
  await expect(composer.getByLabel('Title')).toHaveValue('');
  await expect(composer.getByText('To Do', { exact: true })).toBeVisible();
});

test('discarding a draft keeps the post if it was published on another device', async ({
  signIn,
  platform,
}) => {
  const ines = await signIn('ines');
  const composer = await startPost(ines);
  const draftAndPublish = async (title: string) => {
    await choose(composer, 'Folder', 'News');
    await composer.getByLabel('Title').fill(title);
    // The update below finds the row by its title and would change nothing if the draft weren't
    // stored yet.
    await expect(composer.getByText('Draft Saved!')).toBeVisible();
    // Without a live event, as if the connection had been lost.
    platform.database.run('UPDATE posts SET draft = 0 WHERE title = ?', title);
  };
  await draftAndPublish('Out already');
  // The first of two ways to discard a draft: moving to a form with other fields. The post stays,
  // and the composer still starts over empty.
  await composer.getByRole('button', { name: 'Change' }).click();
  await choose(ines.getByRole('dialog'), 'Room', 'Season Opening');
  await choose(ines.getByRole('dialog'), 'Folder', 'To Do');
  await ines.getByRole('button', { name: 'Discard draft and start over there' }).click();
  await expect(ines.getByText('This draft has already been published')).toBeVisible();
  await expect(composer.getByLabel('Title')).toHaveValue('');

  await ines.reload();
  await ines.getByRole('button', { name: 'New post' }).click();
  await draftAndPublish('Out as well');
  // The second way, through the question on closing. The message appears again, and the dialog
  // must not stay open.
  await composer.getByRole('button', { name: 'Close' }).click();
  await ines.getByRole('button', { name: 'Discard draft' }).click();
  await expect(ines.getByText('This draft has already been published')).toBeVisible();
  await expect(ines.getByRole('dialog')).toBeHidden();
  // The pattern covers both titles. A post that had been deleted along with its supposed draft
  // would be missing from the list.
  const published = "SELECT title FROM posts WHERE title LIKE 'Out a%' AND NOT deleted";
  expect(platform.database.all(published)).toEqual([{ title: 'Out already' }, { title: 'Out as well' }]);
});
