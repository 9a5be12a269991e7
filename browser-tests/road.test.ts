import { expect, test } from './fixtures';

test('a colleague sees a comment as it is published', async ({ signIn }) => {
  const ines = await signIn('ines');
  await ines.goto('/');
  await ines.getByRole('main').getByRole('link').first().click();
  const greta = await signIn('greta');
  await greta.goto(ines.url());
  await expect(greta.getByRole('heading')).toBeVisible();

  await ines.getByLabel('Comment').fill('On my way');
  await ines.getByRole('button', { name: 'Send' }).click();

  await expect(greta.getByText('Ines Moreau: On my way')).toBeVisible();
});
