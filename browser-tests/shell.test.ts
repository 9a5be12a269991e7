/*
 * Starts the app with the shell parameter and expects a Back button after one click.
 */
import { expect, test } from './fixtures';

test('an address starts the app inside a stand-in of the phone', async ({ page }) => {
  await page.goto('/?shell=ios');
  await page.getByText('iOS shell').click();
  await expect(page.getByRole('button', { name: 'Back' })).toBeVisible();
});
