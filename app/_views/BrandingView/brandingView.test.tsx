/*
 * Checks the branding page in a browser against a theme that another session has saved before. It
 * covers the disabled buttons for an invalid color, and the way back to a custom palette after
 * another one was selected.
 */
import { useSaveThemeSettings } from 'app/graphql/hooks/settings/mutations/useSaveThemeSettings';
import { test } from 'app/testing/organisation';
import { DEFAULT_NEUTRAL } from 'app/theme/defaultTheme';
import { expect } from 'vitest';
import { page } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import BrandingView from '.';

test("an invalid color can't be previewed or saved, and a custom palette can be selected again", async ({
  organisation,
}) => {
  const earlier = await (await organisation.signIn('support')).use(useSaveThemeSettings);
  // One changed step is enough for the palette to match none of the named options, so the page
  // starts with the custom one.
  const neutralPalette = { ...DEFAULT_NEUTRAL, 50: '#fafbfc' };
  await earlier.current.saveThemeSettings({ primaryColor: { hex: '123456' }, neutralPalette });
  // The rejected save leaves 123456 as the primary color, which the page then starts with.
  await expect(earlier.current.saveThemeSettings({ primaryColor: { hex: 'red' } })).rejects.toThrow();

  await render(<BrandingView />, { wrapper: (await organisation.signIn('support')).wrapper });
  const primary = page.getByRole('textbox', { name: 'Primary color' });
  const preview = page.getByRole('button', { name: 'Preview' });
  const save = page.getByRole('button', { name: 'Save' });
  await primary.fill('reddish');
  await expect.element(page.getByText('Enter a color like')).toBeVisible();
  await expect.element(preview).toBeDisabled();
  await expect.element(save).toBeDisabled();
  // This is the saved color again, so from here on only the palette can differ from the theme.
  await primary.fill('123456');
  await expect.element(save).toBeEnabled();

  const palette = page.getByRole('combobox');
  // The order matters: red makes the palette differ and shows the preview button, then the custom
  // option restores the saved palette and hides it.
  for (const option of ['Material - red', 'Custom']) {
    await palette.click();
    await page.getByRole('option', { name: option }).click();
    // The preview button only appears if something differs from the current theme.
    await expect.poll(() => preview.elements().length).toBe(option === 'Custom' ? 0 : 1);
  }
});
