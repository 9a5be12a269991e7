/*
 * Checks in a real browser how stacked dialogs open, close, fail and guard unsaved input. Each
 * test signs in a member, opens dialogs through the hooks and then acts on the page as that member
 * would. Most end by waiting until the stack is empty.
 */
import { test } from 'app/testing/organisation';
import { expect } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { ModalType, useModal } from '.';
import { modalMap } from './modalMap';
import { useModalState } from './useModal';

/**
 * Joins the actions with the state, so that a test can open dialogs and watch isOpen through one
 * object.
 */
const useDialogs = () => ({ ...useModal(), ...useModalState() });

test('a dialog closes itself and no other', async ({ organisation }) => {
  const dialogs = await (await organisation.signIn('ines')).use(useDialogs);
  const ask = (message: string, confirmAction?: () => unknown) =>
    dialogs.current.openModal(ModalType.confirmAction, {}, { message, confirmAction });

  const closeFirst = ask('First');
  // The action replaces the top dialog, so the stack goes from First, Second to First, Third. The
  // confirmation then closes itself, which must happen by its own id, or Third would disappear.
  ask('Second', () => {
    dialogs.current.closeModal();
    ask('Third');
  });
  await page.getByRole('button', { name: 'Confirm' }).last().click();
  await expect.element(page.getByText('Third')).toBeVisible();
  await expect.element(page.getByText('Second')).not.toBeInTheDocument();

  // Closes the lower dialog while Third is above it. Escape then has only Third left to close.
  closeFirst();
  await expect.element(page.getByText('First')).not.toBeInTheDocument();
  await userEvent.keyboard('{Escape}');
  await expect.poll(() => dialogs.current.isOpen).toBe(false);
});

test('a confirmation dialog stays open with the error if its action fails', async ({ organisation }) => {
  const dialogs = await (await organisation.signIn('ines')).use(useDialogs);
  // Each click takes the next outcome: a rejection, a result with an error, and finally undefined,
  // which counts as success and closes the dialog.
  const outcomes = [
    () => Promise.reject(new Error('The room is gone')),
    async () => ({ error: 'no' }),
    async () => undefined,
  ];
  dialogs.current.openModal(ModalType.confirmAction, {}, { confirmAction: () => outcomes.shift()?.() });
  const confirm = page.getByRole('button', { name: 'Confirm' });
  await confirm.click();
  await expect.element(page.getByText('The room is gone')).toBeVisible();
  await confirm.click();
  // A returned error shows this general text, not its own "no", whereas a rejection shows its
  // message.
  await expect.element(page.getByText('Error ocurred')).toBeVisible();
  await confirm.click();
  await expect.poll(() => dialogs.current.isOpen).toBe(false);
});

test('a late response has no effect on the page after its confirmation dialog was closed', async ({
  organisation,
}) => {
  const dialogs = await (await organisation.signIn('ines')).use(useDialogs);
  let respond = () => {};
  // Stays pending until the test calls respond, which happens after the dialog was cancelled.
  const response = new Promise<void>((resolve) => {
    respond = resolve;
  });
  const left: string[] = [];
  const ask = (name: string, confirmAction?: () => unknown) =>
    dialogs.current.openModal(ModalType.confirmAction, {}, { confirmAction, onDone: () => left.push(name) });
  ask('cancelled', () => response);
  await page.getByRole('button', { name: 'Confirm' }).click();
  await page.getByRole('button', { name: 'Cancel' }).click();
  respond();
  // This dialog has no action to wait for. If the late response still had an effect, "cancelled"
  // would be in the list before "open", and the comparison below could never succeed.
  ask('open');
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect.poll(() => left).toEqual(['open']);
});

test("a dialog that throws doesn't affect the page, and can be closed", async ({ organisation }) => {
  const breakDown = () => {
    throw new Error('Broken');
  };
  // The map is shared and isn't restored, so a later test in this file can't use the image
  // preview.
  Object.assign(modalMap, { [ModalType.imagePreview]: breakDown });
  const dialogs = await (await organisation.signIn('ines')).use(useDialogs);
  // With either of these options, Modal draws no close button. ActiveModal switches both off once
  // the body has thrown, which is why the button can be found below.
  dialogs.current.openModal(ModalType.imagePreview, { permanent: true, fullScreen: true }, { src: '' });
  await page.getByRole('button', { name: 'Close' }).click();
  await expect.poll(() => dialogs.current.isOpen).toBe(false);
});

test('a dialog asks before it discards unsaved input', async ({ organisation }) => {
  const ines = await organisation.signIn('ines');
  const dialogs = await ines.use(useDialogs);
  dialogs.current.openModal(ModalType.userProfile, { noPadding: true }, { userId: 1 });
  await page.getByRole('button', { name: 'Edit' }).click();
  await page.getByRole('textbox', { name: 'Job title' }).fill('Pilot');
  const question = page.getByText('Unsaved Content');
  // The first Escape brings up the question, and the second closes only the question, so the typed
  // text must still be there. The third asks again, and this time the answer discards the input.
  await userEvent.keyboard('{Escape}');
  await expect.element(question).toBeVisible();
  await userEvent.keyboard('{Escape}');
  await expect.element(question).not.toBeInTheDocument();
  await expect.element(page.getByRole('textbox', { name: 'Job title' })).toHaveValue('Pilot');
  await userEvent.keyboard('{Escape}');
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect.poll(() => dialogs.current.isOpen).toBe(false);
});

test('a link in a dialog closes it and opens its page', async ({ organisation }) => {
  const dialogs = await (await organisation.signIn('ines')).use(useDialogs);
  // Two profiles are stacked, so the final check also proves that the lower dialog closes, not
  // just the one with the link.
  for (const userId of [1, 2])
    dialogs.current.openModal(ModalType.userProfile, { noPadding: true }, { userId });
  await page
    .getByRole('button', { name: /^View all posts/ })
    .last()
    .click();
  await expect.poll(() => dialogs.current.isOpen).toBe(false);
});
