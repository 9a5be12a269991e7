/*
 * Tests the phone and desktop features in a normal browser by putting fake shells on `window`.
 * Each test sets just the parts of the shell that it needs, and `afterEach` takes them away again.
 * Shell events such as `offline` and `backbutton` are dispatched on `document` by hand, and the
 * tests then look at the page, the mocks or the fake device's files.
 */
import { ModalType, useModal } from 'app/_components/Modals';
import { downloadFile, getPreviewUrl, uploadFile } from 'app/_helpers';
import { useUniversalDropzone } from 'app/_helpers/hooks';
import { findBlocker, usePrompt } from 'app/_helpers/router/leaveBlockers';
import { test } from 'app/testing/organisation';
import { useState } from 'react';
import { afterEach, expect, vi } from 'vitest';
import { page } from 'vitest/browser';
import { mediaCapture } from '../../shells/camera';
import { deviceFiles, fileOpener, fileSystem, fileTransfer } from '../../shells/files';
import { compareVersionNumbers } from './compareVersionNumbers';
import { openExternalLink } from './openExternalLink';
import type { HybridShell } from './shell';
import { useHandleBackButton } from './useHandleBackButton';
import { useOnlineOfflineHandler } from './useOnlineOfflineHandler';
import { writeToLocalAndLaunchFile } from './writeToLocalAndLaunchFile';

afterEach(() => {
  // `isNative` only checks whether this property is defined, so a shell left behind would make the
  // next test run as the phone app.
  delete window.hybridShell;
  delete window.desktopShell;
  vi.restoreAllMocks();
});

const ANDROID: HybridShell['device'] = { uuid: '1', platform: 'Android', version: '15', model: 'Test' };

test('photos from the phone and files of the page are uploaded the same way', async ({ organisation }) => {
  await organisation.signIn('ines');
  window.hybridShell = { device: ANDROID, mediaCapture, fileTransfer };
  const [photo] = (await mediaCapture?.captureImage()) ?? [];
  // Stops with a clear message, and tells TypeScript that `photo` is defined from here on.
  if (!photo) throw new Error('captureImage returned no photo');
  expect(getPreviewUrl(photo)).toBe(`file://${photo.fullPath}`);

  for (const file of [photo, new File(['Tide table'], 'tides.txt', { type: 'text/plain' })]) {
    // A new mock for each file, so that the progress of the first upload can't satisfy the check
    // for the second.
    const onUploadProgress = vi.fn();
    const answer = await uploadFile<{ id?: number }>({
      file,
      uploadRelativePath: '/v2/attachments.json?status=draft',
      fileKey: 'attachment',
      onUploadProgress,
    });
    // Searches the answer as text, so it doesn't matter which property holds the name.
    expect(JSON.stringify(answer)).toContain(file.name);
    expect(onUploadProgress).toHaveBeenLastCalledWith(expect.objectContaining({ total: expect.any(Number) }));
  }
  // The shell is still set, so this covers a failing upload of a photo from the phone. Any reason
  // for the rejection will do, except undefined.
  await expect(
    uploadFile({ file: photo, uploadRelativePath: '/nowhere.json', fileKey: 'attachment' }),
  ).rejects.toBeDefined();
});

test('the drop area offers the camera in the Android app', async ({ organisation }) => {
  window.hybridShell = { device: ANDROID, mediaCapture };
  const callback = vi.fn();
  const ines = await organisation.signIn('ines');
  const area = await ines.use(() => useUniversalDropzone({ accept: 'image/*', callback }).rootProps);
  // Called directly instead of through a click, so an empty object stands in for the event.
  area.current.onClick?.({} as never);
  await page.getByRole('button', { name: 'Take photo' }).click();
  await expect
    .poll(() => callback.mock.lastCall?.[0])
    .toEqual([expect.objectContaining({ type: 'image/png' })]);
  await expect.element(page.getByRole('button', { name: 'Record video' })).not.toBeInTheDocument();
});

test("a file from an embedded page can't leave the app's folder", async () => {
  vi.spyOn(window, 'open').mockReturnValue(null);
  window.hybridShell = { device: ANDROID, fileSystem, fileOpener };
  const write = (fileName: string, text: string) =>
    writeToLocalAndLaunchFile({ fileData: new Blob([text]), fileName, fileType: 'text/plain' });
  await write('../../etc/rota.txt', 'A long first version');
  // The second text is shorter on purpose. If it were written over the first one without cutting
  // off the rest, the file would read "Shortg first version".
  await write('rota.txt', 'Short');
  expect(await deviceFiles.get('/persistent/rota.txt')?.text()).toBe('Short');
  // Nothing is left to use as a name here, so the write has to reject instead of choosing one.
  await expect(write('..', '')).rejects.toThrow('Not a file name');
});

test('external links open in the way of each shell, and script URLs never do', () => {
  const openWindow = vi.spyOn(window, 'open').mockReturnValue(null);
  const inAppBrowser = { open: vi.fn() };
  const desktopShell = { send: vi.fn() };
  const openAll = () => {
    for (const address of ['javascript:alert(1)', ' data:text/html,hi', 'mailto:ines@harbour.example']) {
      openExternalLink(address);
      downloadFile(address);
    }
  };
  openAll();
  // Of the three addresses only the `mailto:` one may open. Both functions open it once, which
  // makes two equal calls.
  expect(openWindow.mock.calls).toEqual(Array(2).fill(['mailto:ines@harbour.example', '_blank', 'noopener']));

  window.hybridShell = { inAppBrowser };
  openAll();
  // Compares only the address and the target, so further arguments to `open` don't matter.
  expect(inAppBrowser.open.mock.calls.map(([address, target]) => [address, target])).toEqual(
    Array(2).fill(['mailto:ines@harbour.example', '_system']),
  );

  // The phone's shell is still set, so this also checks that a download goes to the desktop shell
  // when both are there.
  window.desktopShell = desktopShell;
  downloadFile('/file.pdf');
  expect(desktopShell.send.mock.calls).toEqual([['download-btn', { url: '/file.pdf' }]]);
  // Still the two calls from the round without a shell: neither shell may open a browser window as
  // well.
  expect(openWindow).toHaveBeenCalledTimes(2);
});

test('the offline notice opens and closes by itself, and leaves other dialogs open', async ({
  organisation,
}) => {
  const phone = await (await organisation.signIn('ines')).use(() => {
    useOnlineOfflineHandler();
    useHandleBackButton();
    return useModal();
  });
  const fire = (event: string) => document.dispatchEvent(new Event(event));
  fire('offline');
  // Opened after the notice, so `online` has to close the notice itself and not simply the latest
  // dialog.
  phone.current.openModal(ModalType.confirmAction, {}, { message: 'Half written' });
  const notice = page.getByText('an internet connection is required');
  await expect.element(notice).toBeInTheDocument();
  fire('online');
  await expect.element(notice).not.toBeInTheDocument();
  // The notice is already gone, so a second `online` must not close the dialog that remains.
  fire('online');
  await expect.element(page.getByText('Half written')).toBeVisible();

  fire('offline');
  await expect.element(notice).toBeVisible();
  // This time the notice was opened last. If Back takes it away, the `online` that follows finds
  // no notice and must leave the dialog below alone.
  fire('backbutton');
  fire('online');
  await expect.element(notice).not.toBeInTheDocument();
  await expect.element(page.getByText('Half written')).toBeVisible();
});

test('Back closes a dialog before the page below asks about unsaved changes', async ({ organisation }) => {
  const phone = await (await organisation.signIn('ines')).use(() => {
    const [isBegun, setBegun] = useState(false);
    usePrompt('The photo is not there yet.', isBegun);
    useHandleBackButton();
    return { ...useModal(), setBegun };
  });
  phone.current.openModal(ModalType.confirmAction, {}, { message: 'Photo library' });
  await expect.element(page.getByText('Photo library')).toBeVisible();
  // Set after the dialog has opened, so the dialog and the unsaved changes both compete for the
  // Back button.
  phone.current.setBegun(true);
  // Waits until the prompt is registered. Without this, Back could come too early and the test
  // would pass with nothing to block it.
  await expect.poll(() => findBlocker(false)).toBeDefined();
  document.dispatchEvent(new Event('backbutton'));
  await expect.element(page.getByText('Photo library')).not.toBeInTheDocument();
});

// When the shared parts are equal, the version with more parts counts as newer, so 1.2 is older
// than 1.2.0. Parts compare as numbers: 10 is above 9, although the text "10" sorts before "9".
// The part "0-beta" isn't all digits, which gives NaN.
test.each([
  ['1.2', '1.2.0', -1],
  ['1.2.0', '1.2', 1],
  ['1.10', '1.9', 1],
  ['3.0.0', '3.0.0', 0],
  ['3.0.0-beta', '3.0.0', Number.NaN],
])('compareVersionNumbers(%s, %s) returns %s', (a, b, result) => {
  // `toBe` compares with `Object.is`, so NaN equals NaN here, which `===` would deny.
  expect(compareVersionNumbers(a, b)).toBe(result);
});
