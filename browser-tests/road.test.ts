/*
 * Checks that a comment one member sends appears in another member's open page without a reload.
 */
import { expect, firstPost, test } from './fixtures';

test('a colleague sees a comment as it is published', async ({ signIn }) => {
  const ines = await signIn('ines');
  await ines.goto('/');
  await firstPost(ines).click();
  const greta = await signIn('greta');
  await greta.goto(ines.url());
  // If the comment were sent before this page had loaded, it could arrive with the post itself.
  await expect(greta.getByRole('textbox', { name: 'Comment' })).toBeVisible();

  await ines.getByRole('textbox', { name: 'Comment' }).fill('On my way');
  await ines.getByRole('button', { name: 'Send' }).click();

  await expect(greta.getByText('Ines Moreau: On my way')).toBeVisible();
});
