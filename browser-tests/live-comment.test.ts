/*
 * Opens the same post as two members and checks that a comment written by one shows up for the
 * other without a reload.
 */
import { comment, expect, firstPost, test } from './fixtures';

test('a colleague sees a new comment as soon as it is published', async ({ signIn }) => {
  const ines = await signIn('ines');
  await ines.goto('/');
  await firstPost(ines).click();
  const greta = await signIn('greta');
  await greta.goto(ines.url());
  await expect(greta.getByRole('button', { name: /^Comment/ })).toBeVisible();

  await comment(ines, 'On my way');

  await expect(greta.getByText('On my way')).toBeVisible();
});
