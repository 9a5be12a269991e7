import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { FILES } from './weakLine';

const textOf = (member: Page) => member.locator('[contenteditable=true]').first();

/** Publishes a short post in the room for everybody and stays on its page. */
async function post(member: Page, title: string) {
  await member.goto('/rooms/1');
  await member.getByRole('button', { name: 'New post' }).click();
  const composer = member.locator('#right-drawer');
  await composer.getByLabel('Folder', { exact: true }).click();
  await member.getByRole('option', { name: 'News', exact: true }).click();
  await composer.getByLabel('Title').fill(title);
  await textOf(member).click();
  await member.keyboard.type('Doors open at nine.');
  await composer.getByRole('button', { name: 'Publish' }).click();
  await expect(member.getByRole('heading', { name: title })).toBeVisible();
}

async function edit(member: Page) {
  await member.getByRole('button', { name: 'Edit', exact: true }).first().click();
  await expect(textOf(member)).toBeVisible();
}

const publishChanges = (member: Page) => member.getByRole('button', { name: 'Publish changes' }).click();

const file = (name: string) => ({ name, mimeType: 'text/plain', buffer: Buffer.from(name) });

test('two members who change the same post lose neither words nor files', async ({ signIn }) => {
  const [ines, greta] = [await signIn('ines'), await signIn('greta')];
  await post(ines, 'Open day');
  await greta.goto(ines.url());
  await edit(ines);
  await edit(greta);
  await ines.locator('input[type=file]').last().setInputFiles(file('plan.txt'));
  await expect(ines.getByLabel('Add a caption: plan.txt')).toBeVisible();
  await textOf(ines).press('End');
  await ines.keyboard.type(' Bring a friend.');

  await greta.getByLabel('Title').fill('Open day in May');
  await greta.locator('input[type=file]').last().setInputFiles(file('map.txt'));
  await expect(greta.getByLabel('Add a caption: map.txt')).toBeVisible();
  await publishChanges(greta);
  await expect(greta.getByRole('heading', { name: 'Open day in May' })).toBeVisible();

  await expect(ines.getByLabel('Add a caption: map.txt')).toBeVisible();
  await expect(textOf(ines)).toHaveText('Doors open at nine. Bring a friend.');
  await publishChanges(ines);
  for (const member of [ines, greta]) {
    await expect(member.getByRole('heading', { name: 'Open day in May' })).toBeVisible();
    await expect(member.getByText('Doors open at nine. Bring a friend.')).toBeVisible();
    await expect(member.getByText('plan.txt')).toBeVisible();
    await expect(member.getByText('map.txt')).toBeVisible();
  }

  // Whoever hasn't begun to write yet goes on in the text as it is now.
  await edit(greta);
  await edit(ines);
  await textOf(ines).press('End');
  await ines.keyboard.type(' Or two.');
  await publishChanges(ines);
  await expect(textOf(greta)).toHaveText('Doors open at nine. Bring a friend. Or two.');
});

test('a picture that is taken out in the list of files leaves the text until it is put back', async ({
  signIn,
}) => {
  const ines = await signIn('ines');
  await post(ines, 'Open day');
  await edit(ines);
  await textOf(ines).press('Home');
  for (const _letter of 'Doors') await ines.keyboard.press('ArrowRight');
  await ines.getByRole('button', { name: 'Insert image' }).first().click();
  const upload = ines.waitForResponse(/attachments\.json/);
  await ines.getByLabel('Image files').setInputFiles(FILES.slice(-1));
  await upload;
  await publishChanges(ines);
  await edit(ines);
  const pictures = textOf(ines).locator('img');
  await expect(pictures).toHaveCount(1);
  await ines.getByText('Show inline attachments').click();
  const takeOut = async () => {
    await ines.getByRole('button', { name: 'Options' }).click();
    await ines.getByRole('button', { name: 'Remove', exact: true }).click();
    await expect(pictures).toHaveCount(0);
  };
  await takeOut();
  await ines.getByRole('button', { name: 'Attachment removed' }).click();
  await expect(pictures).toHaveCount(1);
  expect(await textOf(ines).innerHTML()).toMatch(/^<p>Doors<img[^>]*> open at nine\.<\/p>$/);
  await takeOut();
  await publishChanges(ines);
  await expect(ines.getByText('Doors open at nine.', { exact: true })).toBeVisible();
  await expect(ines.getByText('Show inline attachments')).toBeHidden();
});

test('changes to a published post are still there after a reload, until they are discarded', async ({
  signIn,
}) => {
  const ines = await signIn('ines');
  await post(ines, 'Open day');
  await edit(ines);
  await textOf(ines).press('End');
  await ines.keyboard.type(' Bring a friend.');
  await ines.getByLabel('Title').fill('Open week');
  await expect.poll(() => ines.evaluate(() => JSON.stringify(localStorage))).toContain('Open week');
  await ines.reload();
  await edit(ines);
  await expect(textOf(ines)).toHaveText('Doors open at nine. Bring a friend.');
  await expect(ines.getByLabel('Title')).toHaveValue('Open week');
  await ines.getByRole('button', { name: 'Discard changes' }).click();
  await expect(ines.getByText('Doors open at nine.', { exact: true })).toBeVisible();
  await edit(ines);
  await expect(textOf(ines)).toHaveText('Doors open at nine.');
});
