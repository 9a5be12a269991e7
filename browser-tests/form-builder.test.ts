/*
 * Edits forms in the form builder and checks that neither the form nor the posts written with it
 * lose anything. Greta changes a form in the browser while others write posts, edit the same form
 * or meet a failing network, and the results are read from the page, the API or the database.
 * Forms and folders that a test needs as a starting point are mostly inserted with SQL, since
 * creating them by hand is covered by the first tests. The helpers for opening, renaming and
 * saving are used in that order, and a save counts as finished only once the list of forms is
 * back.
 */
import type { Page } from '@playwright/test';
import { colleague, expect, publishPost, test } from './fixtures';
import { loseResponse } from './slowNetwork';

test.use({ allowedConsoleMessages: [/Failed to load resource/] });

/**
 * Only opens the editor. For the forms in these tests a dialog follows, which the callers confirm
 * before they change anything.
 */
async function openForm(member: Page, name: string) {
  await member.goto('/forms');
  await member.getByRole('listitem', { name }).getByRole('button', { name: 'Edit' }).click();
}

/**
 * Changes a field's internal name, not its label. Both names go unquoted into a selector, so they
 * have to be plain words. Waiting for the new name makes sure that a save right afterwards
 * includes it.
 */
async function renameField(member: Page, field: string, name: string) {
  await member.locator(`[data-field=${field}]`).getByRole('button', { name: 'Edit labels' }).click();
  await member.getByLabel('Name', { exact: true }).fill(name);
  await member.keyboard.press('Enter');
  await expect(member.locator(`[data-field=${name}]`)).toBeVisible();
}

/**
 * The exact name keeps this from matching "Save mine" in the conflict dialog.
 */
const save = (member: Page) => member.getByRole('button', { name: 'Save', exact: true }).click();

/** After saving, the page reloads and shows the list. */
const saved = (member: Page) => expect(member.getByRole('heading', { name: 'Your forms' })).toBeVisible();

test('a form can be created with the keyboard and saved again after an error, and posts keep their values when it changes', async ({
  signIn,
  platform,
}) => {
  const greta = await signIn('greta');
  await greta.goto('/forms');
  await greta.getByRole('button', { name: 'Create new' }).press('Enter');
  await greta.getByRole('button', { name: /^Custom/ }).press('Enter');
  await greta.getByRole('button', { name: 'Confirm' }).press('Enter');
  await greta.getByLabel('Form name').fill('Lost & found');
  await greta.getByRole('button', { name: 'Text Input' }).press('Enter');
  await greta.getByLabel(/^Input Label/).fill('Where was it?');
  await greta.keyboard.press('Enter');
  // The new field is added at the end. One step up puts it before the body, as the order checked
  // below shows: title, input, body.
  await greta.locator('[data-field=input]').getByRole('button', { name: 'Move up' }).press('Enter');
  await expect(greta.locator('[data-field=input]')).toBeFocused();

  // Only the first save fails; the next one reaches the platform.
  await greta.route('**/forms.json', (route) => route.fulfill({ status: 500 }), { times: 1 });
  await save(greta);
  await expect(greta.getByText('Something went wrong. Please try again.')).toBeVisible();
  // Focus has to return to the button, because the next Enter goes to whatever has focus.
  await expect(greta.getByRole('button', { name: 'Save', exact: true })).toBeFocused();
  await greta.keyboard.press('Enter');
  await expect(greta.getByText('The form has been saved.')).toBeVisible();
  await expect(greta).toHaveURL(/forms\/\d+\/edit/);
  // With a list, the number of fields must match as well as their order, so an extra field would
  // fail here.
  await expect(greta.locator('[data-field]')).toContainText([/^title/, /^input/, /^body/]);

  // The address holds the new form's id since the save, and the first digits in the path are that
  // id.
  const formId = Number(/\d+/.exec(new URL(greta.url()).pathname)?.[0]);
  const folderId = platform.database.run(
    "INSERT INTO folders (room_id, name, form_id, form_type) VALUES (1, 'Finds', ?, 'custom')",
    formId,
  );
  const ines = colleague(platform, 'ines');
  // The draft stores its value under the field's first name, "input", before the field is renamed.
  const { createPostDraft: post } = await ines.run(
    `mutation ($folderId: Int!) { createPostDraft(input: {
      folderId: $folderId, content: { title: "A glove", form: { input: { value: "At the pier" } } } }) { id } }`,
    { folderId },
  );
  await renameField(greta, 'input', 'place');
  await save(greta);
  await saved(greta);
  const { getPost } = await ines.run('query ($id: Int!) { getPost(postId: $id) { id content { form } } }', {
    id: post?.id,
  });
  // The value must now be found under "place", although nobody has edited the post since the
  // rename.
  expect(getPost).toMatchObject({ content: { form: { place: { name: 'place', value: 'At the pier' } } } });
});

test('repeating a save whose response was lost creates one form and one field, with the latest values', async ({
  signIn,
  platform: { database },
}) => {
  // Forms with a higher id than this were created by the test, which lets the query at the end
  // find duplicates.
  const newest = database.one<{ id: number }>('SELECT max(id) AS id FROM forms');
  const greta = await signIn('greta');
  // Saves once with the response lost, makes a change, and saves again. The change comes between
  // the two saves so that the result shows which version was kept.
  const saveTwice = async (url: string, change: () => Promise<void>) => {
    await loseResponse(greta, url);
    const failure = greta.getByText(/^The server can’t be reached/);
    // The toast of an earlier failure may still be sliding out.
    await expect(failure).toBeHidden();
    await save(greta);
    await expect(failure).toBeVisible();
    await change();
    await save(greta);
  };
  await greta.goto('/forms');
  await greta.getByRole('button', { name: 'Create new' }).click();
  await greta.getByRole('button', { name: /^Custom/ }).click();
  await greta.getByRole('button', { name: 'Confirm' }).click();
  // The first save goes out without the new name and with the field still called "body". The
  // second has to update that form instead of adding another.
  await saveTwice('**/forms.json', async () => {
    await greta.getByLabel('Form name').fill('Lost & found');
    await renameField(greta, 'body', 'story');
  });
  await expect(greta).toHaveURL(/forms\/\d+\/edit/);

  await greta.getByRole('button', { name: 'Text Input' }).click();
  await greta.getByLabel(/^Input Label/).fill('Where was it?');
  await greta.keyboard.press('Enter');
  // The form has an id by now, so its saves go to an address of its own.
  await saveTwice('**/forms/*.json', () => renameField(greta, 'input', 'place'));
  await saved(greta);
  const fields = database.all(
    `SELECT forms.name AS form, form_fields.name FROM forms JOIN form_fields ON form_id = forms.id
     WHERE form_id > ? AND NOT removed ORDER BY position`,
    newest?.id ?? 0,
  );
  // A form created twice would repeat its rows here, and a field added twice would appear under
  // both "input" and "place".
  expect(fields).toEqual([
    { form: 'Lost & found', name: 'story' },
    { form: 'Lost & found', name: 'place' },
  ]);
});

test('two administrators can edit the same form without silently losing changes', async ({ signIn }) => {
  const [greta, support] = [await signIn('greta'), await signIn('support')];
  // Both open the form before either saves, so Support later saves from a version that lacks
  // Greta's changes.
  for (const member of [greta, support]) {
    await openForm(member, 'Sales Presentation');
    await member.getByRole('button', { name: 'Confirm' }).click();
  }
  await renameField(greta, 'tagline', 'motto');
  await greta.getByLabel('Description').fill('For buyers');
  await save(greta);
  await greta.getByRole('button', { name: 'Confirm' }).click();
  await saved(greta);

  await renameField(support, 'price', 'cost');
  await support.getByLabel('Description').fill('For everybody');
  await save(support);
  await support.getByRole('button', { name: 'Confirm' }).click();
  // Only the description was changed by both, so it's the one conflict named. The two renames
  // concern different fields and need no decision. The text has no space after the colon because
  // it's read across neighbouring elements.
  await expect(support.getByRole('dialog')).toContainText('you will overwrite:Description');
  await support.getByRole('button', { name: 'Save mine' }).click();
  await saved(support);
  await openForm(support, 'Sales Presentation');
  await support.getByRole('button', { name: 'Confirm' }).click();
  await expect(support.getByLabel('Description')).toHaveValue('For everybody');
  // Greta's "motto" and Support's "cost" must both be there: choosing "Save mine" settles the
  // description without undoing the other rename.
  await expect(support.locator('[data-field]')).toContainText([/^title/, /^motto/, /^body/, /^cost/]);
});

test('renaming a field while a member fills it in loses no text', async ({
  signIn,
  platform: { database },
}) => {
  const formId = database.run("INSERT INTO forms (name, type) VALUES ('Find', 'custom')");
  // Labels are stored as JSON, hence the double quotes inside the SQL string.
  database.run(
    `INSERT INTO form_fields (form_id, position, name, type, label) VALUES (?, 0, 'note', 'input', '"Note"')`,
    formId,
  );
  database.run(
    "INSERT INTO folders (room_id, name, form_id, form_type) VALUES (1, 'Finds', ?, 'custom')",
    formId,
  );
  const [greta, ines] = [await signIn('greta'), await signIn('ines')];
  await ines.goto('/rooms/1');
  await ines.getByRole('button', { name: 'New post' }).click();
  const composer = ines.locator('#right-drawer');
  await composer.getByLabel('Folder', { exact: true }).click();
  await ines.getByRole('option', { name: 'Finds', exact: true }).click();
  await composer.getByLabel('Title').fill('A glove');
  // Ines has now typed text under the name "note", and her composer stays open while Greta renames
  // the field.
  await composer.getByLabel('Note').fill('At the');

  await openForm(greta, 'Find');
  await greta.getByRole('button', { name: 'Confirm' }).click();
  await renameField(greta, 'note', 'place');
  await save(greta);
  await greta.getByRole('button', { name: 'Confirm' }).click();
  await saved(greta);

  // The label is still "Note", as only the internal name became "place". Ines goes on in the same
  // composer without a reload.
  await composer.getByLabel('Note').fill('At the pier');
  await publishPost(composer);
  await expect(ines.getByRole('heading', { name: 'A glove' })).toBeVisible();
  await expect(ines.getByText('At the pier')).toBeVisible();
});

test("posts keep their values when the form's fields and choices change, and new posts get the new defaults", async ({
  signIn,
  platform,
}) => {
  const { database } = platform;
  const formId = database.run("INSERT INTO forms (name, type) VALUES ('Find', 'custom')");
  // The dropdown's choices are one comma-separated text, and its default is kept in the options as
  // JSON.
  database.run(
    `INSERT INTO form_fields (form_id, position, name, type, label, choices, options) VALUES
       (?, 0, 'input', 'input', '"Phone"', NULL, '{}'),
       (?, 1, 'state', 'dropdown', '"State"', 'Lost,Found', '{"default_value":"Lost"}')`,
    formId,
    formId,
  );
  const folderId = database.run(
    "INSERT INTO folders (room_id, name, form_id, form_type) VALUES (1, 'Finds', ?, 'custom')",
    formId,
  );
  const [greta, ines] = [await signIn('greta'), await signIn('ines')];
  const { run } = colleague(platform, 'ines');
  // The values are stored under the field names "input" and "state", and the post is published
  // before the form changes.
  const content = { title: 'A glove', form: { input: { value: '555-1234' }, state: { value: 'Lost' } } };
  const { createPostDraft: post } = await run(
    'mutation ($input: CreatePostInput!) { createPostDraft(input: $input) { id } }',
    { input: { folderId, content } },
  );
  await run('mutation ($postId: Int!) { publishPost(input: { postId: $postId }) { id } }', {
    postId: post?.id,
  });

  await openForm(greta, 'Find');
  await greta.getByRole('button', { name: 'Confirm' }).click();
  await greta.locator('[data-field=input]').getByRole('button', { name: 'Delete' }).click();
  await greta.getByRole('button', { name: 'Confirm' }).click();
  // A new text input is named "input", as the first test shows, which is also the name of the
  // phone field just deleted. The old number must not turn up under "Colour".
  for (const [type, label] of [
    ['Text Input', 'Colour'],
    ['Checkbox', 'Worn'],
  ] as const) {
    await greta.getByRole('button', { name: type }).click();
    await greta.getByLabel(/^Input Label/).fill(label);
    await greta.getByLabel(/^Post View Label/).fill(label);
    await greta.keyboard.press('Enter');
  }
  await greta.getByLabel('Checked by default').click();
  await greta.getByRole('button', { name: 'Lost', exact: true }).click();
  // Clearing the choice first passes through an empty value, as happens when someone deletes the
  // word and types a new one. The default has to follow through both steps.
  await greta.getByLabel('Choice').fill('');
  await greta.getByLabel('Choice').fill('Missed');
  await save(greta);
  await greta.getByRole('button', { name: 'Confirm' }).click();
  await saved(greta);

  await ines.goto(`/rooms/1/posts/${post?.id}`);
  // The post keeps "Lost" even though the form now offers "Missed" in its place.
  await expect(ines.getByText('Lost', { exact: true })).toBeVisible();
  await expect(ines.getByText('555-1234')).toBeHidden();
  await ines.getByRole('button', { name: 'Edit', exact: true }).first().click();
  // The edit form must show the old choice too, or the next save would change it unnoticed.
  await expect(ines.getByRole('combobox', { name: 'State' })).toHaveText('Lost');
  // "Checked by default" is meant for new posts. This one is older than the field, so its box
  // stays empty.
  await expect(ines.getByLabel('Worn')).not.toBeChecked();
  await ines.getByRole('button', { name: 'View post' }).click();

  await ines.getByRole('button', { name: 'New post' }).click();
  const composer = ines.locator('#right-drawer');
  await composer.getByLabel('Folder', { exact: true }).click();
  await ines.getByRole('option', { name: 'Finds', exact: true }).click();
  await composer.getByLabel('Title').fill('A hat');
  // The default was "Lost" and was never set again, so "Missed" here shows that it was renamed
  // along with the choice.
  await expect(composer.getByRole('combobox', { name: 'State' })).toHaveText('Missed');
  await expect(composer.getByLabel('Worn')).toBeChecked();
  await publishPost(composer);
  await expect(ines.getByRole('heading', { name: 'A hat' })).toBeVisible();
  await expect(ines.getByText('Missed', { exact: true })).toBeVisible();
  // The checked box appears in the published post as an image named "Yes", which shows that the
  // default was saved without a click from Ines.
  await expect(ines.getByRole('img', { name: 'Yes' })).toBeVisible();
});
