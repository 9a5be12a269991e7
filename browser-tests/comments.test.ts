import type { Locator, Page } from '@playwright/test';
import { expect as expectSoon, firstPost, test } from './fixtures';
import { FILES, weakenLine } from './weakLine';

/** Writing asks a lot of a busy machine. */
const expect = expectSoon.configure({ timeout: 15_000 });
test.slow();

const writer = (place: Locator | Page) => place.getByRole('textbox', { name: /^Write a (comment|reply)/ });
const cardOf = (member: Page, text: string) => member.getByRole('article').filter({ hasText: text }).last();

/** Presses a button, and again if it failed, until what is written is published. */
async function publish(member: Page, name: string) {
  const ready = member.getByRole('button', { name, disabled: false });
  await expect(async () => {
    for (const button of [member.getByRole('button', { name: 'Retry upload' }).first(), ready]) {
      if (await button.isVisible()) await button.click({ timeout: 500 });
    }
    await expect(ready).toHaveCount(0, { timeout: 2000 });
  }).toPass({ timeout: 60_000 });
}

test.describe('on a weak line', () => {
  test.use({ allowedComplaints: [/Failed to load resource/] });

  test('comments, answers, edits and files arrive once, as typed', async ({ signIn, platform }) => {
    const [ines, greta] = [await signIn('ines'), await signIn('greta')];
    await ines.goto('/');
    await firstPost(ines).click();
    await ines.getByRole('button', { name: /^Comment/ }).click();
    await expect(writer(ines)).toBeVisible();
    await greta.goto(ines.url());
    await weakenLine(ines, 3000);

    await writer(ines).pressSequentially('Fish & <chips>, on my way', { delay: 50 });
    await ines.locator('input[type=file]').last().setInputFiles(FILES);
    await writer(ines).pressSequentially('!');
    await publish(ines, 'Post comment');
    await expect(cardOf(greta, 'Fish & <chips>, on my way!').getByText('5 Attachments')).toBeVisible();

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
      platform.database.all<{ body: string }>(
        'SELECT body FROM comments WHERE NOT deleted AND member_id = 1 ORDER BY id DESC LIMIT 3',
      );
    await expect.poll(written).toEqual([]);
  });
});
