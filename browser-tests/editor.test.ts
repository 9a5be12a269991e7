import { expect, test } from './fixtures';

test('a request for access arrives as it was written, the last letter included', async ({ page }) => {
  await page.goto('/access');
  await page.getByPlaceholder('Name').fill('Ada');
  await page.getByPlaceholder('Email').fill('ada@example.com');
  const text = page.getByRole('textbox', { name: 'How can we help?' });
  await text.click();
  await page.getByRole('button', { name: 'Bold' }).click();
  await page.keyboard.type('Please');
  await page.getByRole('button', { name: 'Bold' }).click();
  // A sign-in page suggests faces, but nobody's name.
  await page.keyboard.type(' let me in @ines :)');
  await expect(page.getByRole('option')).toHaveCount(1);
  await page.keyboard.press('Enter');
  await page.keyboard.type('soon');

  const request = page.waitForRequest(/contact_us_app/);
  await page.getByRole('button', { name: 'Submit' }).click();
  const { helpWords } = (await request).postDataJSON();
  expect(helpWords).toBe(
    '<p><strong>Please</strong> let me in @ines <span class="fr-deletable fr-tribute">🙂</span>&nbsp;soon</p>',
  );
});
