/*
 * Checks that the post editor loses no input: when two members edit the same post, when the page
 * reloads, when a newer text appears, and when fields hold different kinds of values. A typical
 * test creates a post, reopens it with `edit`, changes the text through `textOf` or the fields,
 * and finishes with `publishChanges`. Members who are signed in together have separate pages and
 * share the post through the server, so what one publishes can show up in the other's open editor.
 */
import type { Page } from '@playwright/test';
import { colleague, expect, publishPost, test } from './fixtures';
import { FILES } from './slowNetwork';

/**
 * Takes the first editable area on the page, so it relies on no other one, such as a comment
 * field, coming before the post's text.
 */
const textOf = (member: Page) => member.locator('[contenteditable=true]').first();

/** Publishes a short post in the room that every member belongs to, and stays on its page. */
async function post(member: Page, title: string) {
  await member.goto('/rooms/1');
  await member.getByRole('button', { name: 'New post' }).click();
  const composer = member.locator('#right-drawer');
  await composer.getByLabel('Folder', { exact: true }).click();
  await member.getByRole('option', { name: 'News', exact: true }).click();
  await composer.getByLabel('Title').fill(title);
  await textOf(member).click();
  await member.keyboard.type('Doors open at nine.');
  await publishPost(composer);
  // Once the heading is there, the address is that of the post. Callers read it to open the post
  // elsewhere or to get its ID.
  await expect(member.getByRole('heading', { name: title })).toBeVisible();
}

async function edit(member: Page) {
  await member.getByRole('button', { name: 'Edit', exact: true }).first().click();
  // The callers type right away, so the editor has to be there before this returns.
  await expect(textOf(member)).toBeVisible();
}

const publishChanges = (member: Page) => member.getByRole('button', { name: 'Publish changes' }).click();

/**
 * The cast tells the type checker that there are two elements, which it can't know from `slice`.
 * The tests rely on their names being pier.png and boat.png.
 */
const [pier, boat] = FILES.slice(-2) as [(typeof FILES)[number], (typeof FILES)[number]];

const file = (name: string) => ({ name, mimeType: 'text/plain', buffer: Buffer.from(name) });

test('two members who edit the same post lose neither text nor files', async ({ signIn }) => {
  const [ines, greta] = [await signIn('ines'), await signIn('greta')];
  await post(ines, 'Open day');
  await greta.goto(ines.url());
  await edit(ines);
  await edit(greta);
  // Ines changes the text and adds one file; Greta changes the title and adds another. Their
  // changes don't overlap, so both sets must survive whichever is published first.
  await ines.locator('input[type=file]').last().setInputFiles(file('plan.txt'));
  await expect(ines.getByLabel('Add a caption: plan.txt')).toBeVisible();
  await textOf(ines).press('End');
  await ines.keyboard.type(' Bring a friend.');

  await greta.getByLabel('Title').fill('Open day in May');
  await greta.locator('input[type=file]').last().setInputFiles(file('map.txt'));
  await expect(greta.getByLabel('Add a caption: map.txt')).toBeVisible();
  await publishChanges(greta);
  await expect(greta.getByRole('heading', { name: 'Open day in May' })).toBeVisible();

  // Greta's file reaches the editor that Ines has open, and her unpublished sentence stays.
  // Without this, her own publishing would remove the other file again.
  await expect(ines.getByLabel('Add a caption: map.txt')).toBeVisible();
  await expect(textOf(ines)).toHaveText('Doors open at nine. Bring a friend.');
  await publishChanges(ines);
  for (const member of [ines, greta]) {
    await expect(member.getByRole('heading', { name: 'Open day in May' })).toBeVisible();
    await expect(member.getByText('Doors open at nine. Bring a friend.')).toBeVisible();
    await expect(member.getByText('plan.txt')).toBeVisible();
    await expect(member.getByText('map.txt')).toBeVisible();
  }

  // An editor without changes takes over the current text.
  await edit(greta);
  await edit(ines);
  await textOf(ines).press('End');
  await ines.keyboard.type(' Or two.');
  await publishChanges(ines);
  await expect(textOf(greta)).toHaveText('Doors open at nine. Bring a friend. Or two.');
});

test('removing an image in the file list removes it from the text until it is restored', async ({
  signIn,
}) => {
  const ines = await signIn('ines');
  await post(ines, 'Open day');
  await edit(ines);
  await textOf(ines).press('Home');
  // Five steps, one for each letter, put the caret between "Doors" and the space, where the
  // restored image is expected again below.
  for (const _letter of 'Doors') await ines.keyboard.press('ArrowRight');
  await ines.getByRole('button', { name: 'Insert image' }).first().click();
  // The wait begins before the file is chosen, as a quick response could otherwise arrive
  // unnoticed.
  const upload = ines.waitForResponse(/attachments\.json/);
  await ines.getByLabel('Image files').setInputFiles(FILES.slice(-1));
  await upload;
  await publishChanges(ines);
  await edit(ines);
  const pictures = textOf(ines).locator('img');
  await expect(pictures).toHaveCount(1);
  await ines.getByText('Show inline attachments').click();
  // Removes the image through the file list, not in the text, and waits until the text has
  // followed.
  const takeOut = async () => {
    await ines.getByRole('button', { name: 'Options' }).click();
    await ines.getByRole('button', { name: 'Remove', exact: true }).click();
    await expect(pictures).toHaveCount(0);
  };
  await takeOut();
  await ines.getByRole('button', { name: 'Attachment removed' }).click();
  await expect(pictures).toHaveCount(1);
  // The image must return to its old place after "Doors", without an extra paragraph or a lost
  // space.
  expect(await textOf(ines).innerHTML()).toMatch(/^<p>Doors<img[^>]*> open at nine\.<\/p>$/);
  await takeOut();
  await publishChanges(ines);
  await expect(ines.getByText('Doors open at nine.', { exact: true })).toBeVisible();
  await expect(ines.getByText('Show inline attachments')).toBeHidden();
});

test('unpublished edits survive a reload until they are discarded', async ({ signIn }) => {
  const ines = await signIn('ines');
  await post(ines, 'Open day');
  await edit(ines);
  await textOf(ines).press('End');
  await ines.keyboard.type(' Bring a friend.');
  await ines.getByLabel('Title').fill('Open week');
  // The draft is written some time after the typing. Reloading before it is in local storage would
  // lose it and make the test fail at random.
  await expect.poll(() => ines.evaluate(() => JSON.stringify(localStorage))).toContain('Open week');
  await ines.reload();
  await edit(ines);
  await expect(textOf(ines)).toHaveText('Doors open at nine. Bring a friend.');
  await expect(ines.getByLabel('Title')).toHaveValue('Open week');
  await ines.getByRole('button', { name: 'Discard changes' }).click();
  await expect(ines.getByText('Doors open at nine.', { exact: true })).toBeVisible();
  // Opening the editor once more shows that the stored draft is gone too, and not just the text on
  // the screen.
  await edit(ines);
  await expect(textOf(ines)).toHaveText('Doors open at nine.');
});

test('unpublished edits never replace a newer text without asking', async ({ signIn, platform }) => {
  const ines = await signIn('ines');
  await post(ines, 'Open day');
  // The ID is the last part of the address: /rooms/1/posts/57 gives 57.
  const postId = Number(ines.url().split('/').pop());
  const { run } = colleague(platform, 'greta');
  // Publishes a new text as Greta through the API, without an editor, so the test decides exactly
  // when the newer version appears.
  const write = (text: string) =>
    run('mutation ($input: UpdatePostInput!) { publishPost(input: $input) { id } }', {
      input: { postId, content: { form: { body: { value: `<p>${text}</p>` } } } },
    });
  const add = async (words: string) => {
    await edit(ines);
    await textOf(ines).press('End');
    await ines.keyboard.type(words);
    // Waiting for the stored draft matters here too, because callers leave or reload the page
    // right after this.
    await expect.poll(() => ines.evaluate(() => JSON.stringify(localStorage))).toContain(words);
  };
  await add(' Or at eight.');
  await ines.getByRole('link', { name: 'Home' }).click();
  // Confirming to leave gives the draft up, so the editor opens with the published text when Ines
  // comes back.
  await ines.getByRole('button', { name: 'Confirm' }).click();
  await ines.goBack();
  await edit(ines);
  await expect(textOf(ines)).toHaveText('Doors open at nine.');
  await ines.getByRole('button', { name: 'View post' }).click();

  await add(' Or at seven.');
  await ines.reload();
  await expect(ines.getByText('Doors open at nine.')).toBeVisible();
  // The draft is based on "nine", and the published text now says "ten". The editor was closed in
  // between, so the conflict can be noticed only when it opens again, and then both versions must
  // be shown.
  await write('Doors open at ten.');
  await edit(ines);
  await expect(textOf(ines)).toHaveText('Doors open at nine. Or at seven.');
  await expect(ines.getByText('Doors open at ten.')).toBeVisible();
  // Publishing stays blocked while the choice is open, as it would otherwise overwrite Greta's
  // text unseen.
  await publishChanges(ines);
  await expect(ines.getByText('Choose one of the two versions first.')).toBeVisible();
  await ines.getByRole('button', { name: 'Use this version' }).click();
  await expect(textOf(ines)).toHaveText('Doors open at ten.');

  await textOf(ines).press('End');
  await ines.keyboard.type(' Or at six.');
  // This time the newer text arrives while the editor is open and has unpublished input. Keeping
  // the own version lets it replace Greta's text, but only after the question.
  await write('Doors stay closed.');
  await ines.getByRole('button', { name: 'Keep mine' }).click();
  await publishChanges(ines);
  await expect(ines.getByText('Doors open at ten. Or at six.', { exact: true })).toBeVisible();
});

test('a ticket keeps the values of all its fields in the post, the editor and a copy', async ({
  signIn,
  platform,
}) => {
  // Limits the field to one image, so that the replacement further down has to remove the old one
  // first.
  platform.database.run(`UPDATE form_fields SET options = '{"max":1}' WHERE name = 'photos'`);
  const tomas = await signIn('tomas');
  await tomas.goto('/rooms/23');
  await tomas.getByRole('button', { name: 'New post' }).click();
  const composer = tomas.locator('#right-drawer');
  await composer.getByLabel('Folder', { exact: true }).click();
  await tomas.getByRole('option', { name: 'North Side' }).click();
  await composer.getByLabel('Title').fill('No light on the stairs');
  await textOf(tomas).click();
  await tomas.keyboard.type('Since Monday.');
  const choose = async (field: string, option: string) => {
    await composer.getByRole('combobox', { name: field }).click();
    await tomas.getByRole('option', { name: option }).click();
  };
  await choose('What is the impact on your work?', 'Able to work but hampered');
  await choose('Place or vessel', 'Lantern House');
  await composer.getByLabel('Guests notice it').check();
  // The first file input in the composer belongs to the photo field, as the check of the field's
  // images after reopening relies on.
  await composer.locator('input[type=file]').first().setInputFiles(pier);
  await expect(composer.getByLabel('Add a caption: pier.png')).toBeVisible();
  await publishPost(composer);

  const article = tomas.getByRole('article');
  // Used for the new ticket, the changed one and the copy. It expects the last part of the current
  // address as a text of its own in the post, so the copy must show its own number and not that of
  // the original.
  const expectValues = async () => {
    await expect(article.getByText('Able to work but hampered')).toBeVisible();
    await expect(article.getByText('Lantern House')).toBeVisible();
    await expect(article.getByRole('img', { name: 'Yes' })).toBeVisible();
    await expect(article.getByText(tomas.url().split('/').pop() ?? '', { exact: true })).toBeVisible();
  };
  await expectValues();
  await article.getByRole('button', { name: 'In Progress' }).click();
  await expect(tomas.getByRole('list', { name: 'Posts' }).getByRole('link').first()).toContainText(
    'In progress',
  );

  await edit(tomas);
  // The status was changed on the page, outside the editor. The editor has to open with this
  // value, or publishing would set the old one again.
  await expect(article.getByRole('combobox', { name: 'Status' })).toHaveText('In Progress');
  await article.getByLabel('Guests notice it').uncheck();
  // The field takes a single image, which is replaced.
  await article.getByRole('button', { name: 'Options' }).click();
  await tomas.getByRole('button', { name: 'Remove', exact: true }).click();
  await article.locator('input[type=file]').first().setInputFiles(boat);
  await expect(article.getByLabel('Add a caption: boat.png')).toBeVisible();
  await publishChanges(tomas);
  // An unchecked box is a value too: it has to show as "No" and not disappear like an empty field.
  await expect(article.getByRole('img', { name: 'No' })).toBeVisible();
  await edit(tomas);
  // A single caption after reopening shows that the new image has replaced the old one and wasn't
  // added to it.
  await expect(article.getByLabel('Add a caption')).toHaveCount(1);
  // Checking the box again restores the values that `expectValues` looks for, here and in the
  // copy.
  await article.getByLabel('Guests notice it').check();
  await publishChanges(tomas);
  await expectValues();

  const original = tomas.url();
  await article.getByRole('button', { name: 'More' }).first().click();
  await tomas.getByRole('menuitem', { name: 'Clone' }).click();
  await publishPost(composer);
  // Until the address changes, the original is still shown, and its values would satisfy the next
  // check.
  await expect(tomas).not.toHaveURL(original);
  await expectValues();
});

test("a task can't be published while a name or date is only partly entered", async ({ signIn }) => {
  const tomas = await signIn('tomas');
  await tomas.goto('/rooms/15');
  const composer = tomas.locator('#right-drawer');
  const begin = async () => {
    await tomas.getByRole('button', { name: 'New post' }).click();
    await composer.getByLabel('Folder', { exact: true }).click();
    await tomas.getByRole('option', { name: 'To Do', exact: true }).click();
    // The default status appears once the form is ready. Closing before that would not show
    // whether default values count as input.
    await expect(composer.getByRole('combobox', { name: 'Status' })).toHaveText('not started');
  };
  await begin();
  // Default values of the form don't count as unsaved input.
  await composer.getByRole('button', { name: 'Close' }).click();
  await expect(composer.getByLabel('Title')).toBeHidden();
  await begin();
  await composer.getByLabel('Title').fill('Paint the pier');
  // The form wants the month first, so 20 can't be a month. The name and the hashtag below are
  // typed without choosing a suggestion, which leaves all three fields incomplete.
  await composer.getByLabel('Due Date').fill('20/02/2027');
  await composer.getByLabel('Assigned to').fill('vera jankovic');
  await composer.getByLabel('Hashtags').fill('quay');
  const publish = composer.getByRole('button', { name: 'Publish' });
  await publish.click();
  await expect(composer.getByRole('alert')).toHaveText([
    /^Please enter a date like/,
    'Choose “vera jankovic” from the list, or delete it.',
    'Choose “quay” from the list, or delete it.',
  ]);

  await composer.getByLabel('Due Date').fill('02/20/2027');
  // Enter takes the matching suggestion, which turns the typed text into a real selection.
  await composer.getByLabel('Assigned to').press('Enter');
  await composer.getByLabel('Hashtags').press('Enter');
  // The messages must go away as the fields are corrected, before another attempt to publish.
  await expect(composer.getByRole('alert')).toHaveCount(0);
  await publish.click();
  const article = tomas.getByRole('article');
  for (const text of ['02/20/2027', /^@vera/, '# quay']) await expect(article.getByText(text)).toBeVisible();

  // A cleared date stays cleared.
  await edit(tomas);
  await article.getByLabel('Due Date').fill('');
  await publishChanges(tomas);
  // The Edit button is back only after the editor has closed, so the next check looks at the
  // published post.
  await expect(article.getByRole('button', { name: 'Edit', exact: true })).toBeVisible();
  await expect(article.getByText('02/20/2027')).toBeHidden();
});

test("two members can change the assignees and hashtags of one task without undoing each other's changes", async ({
  signIn,
}) => {
  const [greta, support] = [await signIn('greta'), await signIn('support')];
  const pick = async (member: Page, field: string, name: string) => {
    const picker = member.getByRole('article').getByRole('combobox', { name: field });
    await picker.fill(name);
    await picker.press('Enter');
    // The field empties itself when a suggestion is taken. Waiting for this keeps the next step
    // from running before the selection counts.
    await expect(picker).toHaveValue('');
  };
  const assigned = (member: Page) => member.getByRole('article').getByText(/^@/);
  await greta.goto('/rooms/15');
  await greta.getByRole('link', { name: /Count the plates/ }).click();
  await expect(assigned(greta)).toHaveText('@greta');
  await support.goto(greta.url());
  for (const member of [greta, support]) await edit(member);
  await pick(support, 'Assigned to', 'Vera Jankovic');
  await pick(support, 'Hashtags', 'dusk');

  const article = greta.getByRole('article');
  // Greta replaces herself with Finn while the other editor still holds the old list plus Vera, so
  // one side has both a removal and an addition to merge.
  await article.getByRole('button', { name: 'Remove @greta' }).click();
  await pick(greta, 'Assigned to', 'Finn Gallagher');
  await pick(greta, 'Hashtags', 'dawn');
  await publishChanges(greta);
  await expect(assigned(greta)).toHaveText('@finn');

  // Selecting another member keeps those that somebody else has added in the meantime.
  await expect(support.getByRole('button', { name: 'Remove @finn' })).toBeVisible();
  await pick(support, 'Assigned to', 'Umar Farouk');
  await pick(support, 'Hashtags', 'night');
  await publishChanges(support);
  for (const member of [greta, support]) {
    await expect(assigned(member)).toHaveText(['@vera', '@finn', '@umar']);
    for (const tag of ['dusk', 'dawn', 'night'])
      await expect(member.getByRole('article').getByText(`# ${tag}`)).toBeVisible();
  }
});
