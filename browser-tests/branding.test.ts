/*
 * Checks the colors that are picked on the branding page, first as a preview that is reverted and
 * then saved. The background of the Save button serves as the gauge and is compared with its value
 * at the start. Afterwards a member opens three pages in light and in dark mode, and the contrast
 * problems that findBarriers reports must add up to an empty list.
 */
import { findBarriers } from './findBarriers';
import { expect, test } from './fixtures';

test('the app stays readable with any colors, which administrators can preview', async ({ signIn }) => {
  test.setTimeout(120_000);
  const support = await signIn('support');
  await support.goto('/branding');
  const main = support.getByRole('main');
  const save = main.getByRole('button', { name: 'Save' });
  const before = await save.evaluate((button) => getComputedStyle(button).backgroundColor);

  await main.getByRole('textbox', { name: 'Primary color' }).fill('#268fce');
  await main.getByRole('checkbox').check();
  await main.getByRole('textbox', { name: 'Secondary color' }).fill('#7e7e7e');
  await main.getByRole('combobox').click();
  await support.getByRole('option', { name: 'Material - yellow' }).click();
  await main.getByRole('button', { name: 'Preview' }).click();
  // Hovering over the button would change its color too.
  await main.getByRole('heading').hover();
  await expect(save).not.toHaveCSS('background-color', before);
  await support.getByRole('button', { name: 'Revert' }).click();
  await expect(save).toHaveCSS('background-color', before);

  await main.getByRole('textbox', { name: 'Primary color' }).fill('#268fce');
  let saves = 0;
  support.on('request', (request) => {
    if (request.url().includes('/spinup.json')) saves += 1;
  });
  // The second click may come while the first save is still running. It must not send another
  // request, so the count stays at 1.
  await save.dblclick();
  await expect(support.getByText('Theme settings successfully set.')).toBeVisible();
  await expect(save).not.toHaveCSS('background-color', before);
  expect(saves).toBe(1);

  const unreadable: string[] = [];
  for (const colorScheme of ['light', 'dark'] as const) {
    const ines = await signIn('ines', { colorScheme, reducedMotion: 'reduce' });
    for (const address of ['/', '/calendar', '/rooms/1']) {
      await ines.goto(address);
      await expect(ines.getByRole('main').getByRole('button').first()).toBeVisible();
      // Text that appears after the scan would go unchecked, so the scan waits until nothing is
      // loading.
      await expect(ines.getByRole('main').getByText('Loading', { exact: true })).toHaveCount(0);
      const barriers = await findBarriers(ines);
      unreadable.push(...barriers.filter((barrier) => barrier.startsWith('color-contrast')));
    }
  }
  expect(unreadable).toEqual([]);
});
