/*
 * Checks in a real browser that code outside React can drive the legacy store: opening dialogs by
 * dispatching, showing the app download overlay through a global function, and loading settings
 * for a phone app before sign-in. The tests share the module's single store, so state carries over
 * from one step to the next.
 */
import { fetchInitialAppSettings } from 'app/_actions/appSettingsActions';
import { setCookie } from 'app/_helpers/auth';
import type { LegacyModalProps, LegacyModalType } from 'app/_reducers/modalReducer';
import { LegacyDialogs } from 'app/navigation/LegacyDialogs';
import { test } from 'app/testing/organisation';
import { expect } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { store, withLegacyStore } from './withLegacyStore';

const BIRTHDAY_CAKE = 27;
const Screen = withLegacyStore(() => <p>An older screen</p>);

const open = (modalType: LegacyModalType, modalProps?: LegacyModalProps) =>
  store.dispatch({ type: 'OPEN_MODAL', modalType, modalProps });

test('external scripts can open the dialogs that they know', async ({ organisation }) => {
  const { wrapper } = await organisation.signIn('ines');
  const screen = await render(<Screen />, { wrapper });
  await expect.element(page.getByText('An older screen')).toBeVisible();
  // The scripts stay active when the member leaves the legacy screen.
  await screen.unmount();
  // From here no legacy screen is mounted, so the dialogs depend on the store alone.
  await render(<LegacyDialogs />, { wrapper });

  // MEMBERS is opened without props, so the room is set by this action first. The cast gets it
  // past the store's action type.
  store.dispatch({ type: 'MEMBERS_LIST_LOADING', roomId: BIRTHDAY_CAKE } as never);
  open('MEMBERS');
  const dialog = page.getByRole('dialog');
  await expect.element(dialog.getByRole('listitem').first()).toBeVisible();

  open('ATTACH', { roomId: BIRTHDAY_CAKE });
  const upload = dialog.getByRole('button', { name: 'Upload' });
  await expect.element(dialog.getByText('Drop files here')).toBeVisible();
  // There is no upload button before a file is chosen. This check doesn't retry, so it has to
  // follow the awaited text.
  expect(upload.elements()).toHaveLength(0);
  const field = dialog.element().querySelector('input[type=file]') as HTMLElement;
  await userEvent.upload(field, new File(['Flour, eggs'], 'recipe.txt', { type: 'text/plain' }));
  await expect.element(dialog.getByText('recipe.txt')).toBeVisible();
  await upload.click();
  await expect.element(dialog).not.toBeInTheDocument();

  // The quote and the tag in the path show whether it ends up as attribute text or as markup: the
  // banner's content must contain it unchanged.
  setCookie('tmp-redirect', '/rooms/5"><b>');
  const settings = {
    apple_native_link: 'acme://home',
    apple_store_banner: '<meta name="apple-itunes-app" content="app-id=7, app-argument=/">',
  };
  // If the global is missing, the optional call does nothing and the next expectation fails.
  window.z?.handleNeedingDownloadOverlay('data:,', 'Acme', settings, store);
  await expect.element(page.getByAltText('Get it on Apple App Store')).toBeInTheDocument();
  const link = document.querySelector('#gotoApp')?.getAttribute('href');
  // The link must join the app's address with the path from the cookie and carry both keys.
  expect(link).toMatch(/^acme:\/\/home\/rooms\/5.*[?&]shared_key=.+&session_key=.+/);
  const banner = document.head.querySelector('[name="apple-itunes-app"]');
  expect(banner?.getAttribute('content')).toBe('app-id=7, app-argument=/rooms/5"><b>');
  await dialog.getByRole('button', { name: 'Close' }).click();
  await expect.element(dialog).not.toBeInTheDocument();
  // Closing the overlay has to be remembered for the browser session.
  expect(sessionStorage.getItem('downloadOverlayDismissed')).toBe('true');
});

test('a multi-tenant phone app has its settings before the member signs in', async () => {
  // The package id must be in place before the settings are fetched. It is removed afterwards so
  // that it doesn't affect later code.
  window.hybridShell = { buildInfo: { packageId: 'com.morvane.mvall' } } as typeof window.hybridShell;
  await store.dispatch(fetchInitialAppSettings());
  delete window.hybridShell;
  // Compares just the listed fields, so the rest of the state may differ.
  expect(store.getState()).toMatchObject({
    loginSettings: { currentForm: 'native' },
    appSettings: { loading: false, app_settings: { app_name: 'Morvane OS' } },
  });
});
