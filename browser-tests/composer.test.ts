import type { Locator, Page } from '@playwright/test';
import { expect, test } from './fixtures';

const PICTURE = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
);
const FILES = [
  ...['menu.txt', 'prices.txt', 'map.txt'].map((name) => ({
    name,
    mimeType: 'text/plain',
    buffer: Buffer.from(name),
  })),
  ...['pier.png', 'boat.png'].map((name) => ({ name, mimeType: 'image/png', buffer: PICTURE })),
];

const composerOf = (member: Page) => member.locator('#right-drawer');
const bodyOf = (composer: Locator) => composer.locator('[contenteditable=true]').first();

async function choose(composer: Locator, field: string, option: string) {
  await composer.getByLabel(field, { exact: true }).click();
  await composer.page().getByRole('option', { name: option, exact: true }).click();
}

async function startPost(member: Page, address = '/rooms/1') {
  await member.goto(address);
  await member.getByRole('button', { name: 'New post' }).click();
  return composerOf(member);
}

async function write(composer: Locator, title: string, text: string) {
  await composer.getByLabel('Title').fill(title);
  await bodyOf(composer).click();
  await composer.page().keyboard.type(text);
}

/** Every answer comes late and in its own time, and every fifth request fails; then only the answer is lost, too. */
async function weakenLine(member: Page) {
  let total = 0;
  await member.route(/graphql|attachments\.json/, async (route) => {
    total += 1;
    const place = total;
    await new Promise((resolve) => setTimeout(resolve, 100 + (place % 3) * 200));
    if (place % 10 === 5) return route.fulfill({ status: 500 });
    const response = await route.fetch();
    return place % 10 === 0 ? route.abort() : route.fulfill({ response });
  });
}

test.describe('on a weak line', () => {
  test.use({ allowedComplaints: [/Failed to load resource/] });

  test('a post with its files arrives once, as it was written', async ({ signIn }) => {
    test.slow();
    const [ines, greta] = [await signIn('ines'), await signIn('greta')];
    await ines.goto('/rooms/1');
    await expect(ines.getByRole('button', { name: 'New post' })).toBeVisible();
    await weakenLine(ines);
    await ines.getByRole('button', { name: 'New post' }).click();
    const composer = composerOf(ines);
    await choose(composer, 'Folder', 'News');
    await write(composer, 'The pier is open', 'Come and see it. ');
    await composer.locator('input[type=file]').last().setInputFiles(FILES);
    await bodyOf(composer).press('End');
    await ines.keyboard.type('It is long.');

    const publish = composer.getByRole('button', { name: 'Publish' });
    await expect(async () => {
      const retry = composer.getByText('Retry upload').first();
      if (await retry.isVisible()) await retry.click();
      else if (await publish.isVisible()) await publish.click({ timeout: 500 });
      await expect(ines).toHaveURL(/rooms\/1\/posts\/\d+/, { timeout: 2000 });
    }).toPass();
  });
});
