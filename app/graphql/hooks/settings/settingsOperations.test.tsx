/*
 * Runs the settings hooks as different members of a test organisation and then looks at what the
 * server hands out. Branding and language are checked by loading the settings anew, the list of
 * sign-in sources through the hook that displays it.
 */
import { getRestClient } from 'app/_helpers/restClient';
import { test } from 'app/testing/organisation';
import { DEFAULT_NEUTRAL } from 'app/theme/defaultTheme';
import { expect } from 'vitest';
import { useAddLDAPAuth, useExternalSyncSettings, useSetLanguage } from '.';
import { type SettingsResponse, toLoadedSettings } from './loadedSettings';
import { useSaveThemeSettings } from './mutations/useSaveThemeSettings';

/**
 * Asks the server directly instead of reading a hook's state, so the tests see what was stored.
 */
async function reloadSettings() {
  return toLoadedSettings(await getRestClient().get<SettingsResponse>('/app_settings.json'));
}

test("only super administrators can save the app's branding", async ({ organisation }) => {
  const branding = {
    primaryColor: { hex: '123456' },
    neutralPalette: { ...DEFAULT_NEUTRAL, 600: '#404040' },
    appLogoFile: new File(['<svg xmlns="http://www.w3.org/2000/svg"/>'], 'logo.svg', {
      type: 'image/svg+xml',
    }),
  };
  const greta = await (await organisation.signIn('greta')).use(useSaveThemeSettings);
  await expect(greta.current.saveThemeSettings(branding)).rejects.toThrow();
  // Polls because the hook's state may render a moment after the promise has rejected.
  await expect.poll(() => greta.current).toMatchObject({ loading: false, error: true });

  const support = await (await organisation.signIn('support')).use(useSaveThemeSettings);
  await support.current.saveThemeSettings(branding);
  const { theme, app } = await reloadSettings();
  // The colour given as 123456 comes back with a hash, shade 600 of the palette becomes the
  // sidebar colour, and the secondary colour, which wasn't sent, is empty.
  expect(theme.color).toMatchObject({ primary: '#123456', secondary: '', sidebar: '#404040' });
  expect(await (await fetch(app.app_logo ?? '')).text()).toContain('<svg');

  // The same member may save branding, so this rejection is about the palette itself, not about
  // rights.
  await expect(support.current.saveThemeSettings({ neutralPalette: DEFAULT_NEUTRAL })).rejects.toThrow(
    'palette',
  );
});

test("the app is in the member's language after the next start", async ({ organisation }) => {
  const ines = await (await organisation.signIn('ines')).use(useSetLanguage);
  await ines.current.setLanguage('fr-FR');
  expect(await reloadSettings()).toMatchObject({
    userLanguageCode: 'fr-FR',
    languageMap: { sign_out: 'Se déconnecter' },
  });
  // An unknown language is refused by an error that reaches the caller.
  await expect(ines.current.setLanguage('xx-XX')).rejects.toThrow('isn’t available');
});

test('a new directory appears in the list of sign-in sources without its password', async ({
  organisation,
}) => {
  const greta = await organisation.signIn('greta');
  // Both hooks run in one component, so that the list can be watched while the directory is added.
  const page = await greta.use(() => ({ ...useExternalSyncSettings(), ...useAddLDAPAuth() }));
  // The organisation starts with one source. Waiting for it ensures that the list was loaded
  // before the mutation.
  await expect.poll(() => page.current.data.authSettings).toHaveLength(1);
  await page.current.addLDAP({
    name: 'Ferries',
    ipAddress: '10.0.0.9',
    port: '636',
    username: 'cn=reader',
    password: 'very secret',
    searchDomainBase: 'dc=ferries',
  });
  // Nothing here refetches the list, so the new name must appear as a consequence of the mutation
  // alone.
  await expect.poll(() => page.current.data.authSettings.map(({ name }) => name)).toContain('Ferries');
  // Searches the whole response, including `typeSpecificProps`, for a part of the password sent
  // above.
  expect(JSON.stringify(page.current.data)).not.toContain('secret');
});
