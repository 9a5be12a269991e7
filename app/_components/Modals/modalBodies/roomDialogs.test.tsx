/*
 * Tests the dialogs for room members, room names and folder addresses through the page, as a
 * signed-in user would operate them. The tests open a dialog with `openModal`, act on it by role
 * and label, and then check the page, the room's data or the values passed to a callback.
 */
import { ModalType, useModal } from 'app/_components/Modals';
import { useIsRoomAdmin, useRoom } from 'app/graphql/hooks/rooms';
import { test } from 'app/testing/organisation';
import { expect, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';

/** A group chat that Ines has started. */
const BIRTHDAY_CAKE = 27;
const KITCHEN = 5;

/**
 * Combines the dialog functions with the room's data in one hook, so a test can open a dialog and
 * then read from `current` what its actions did to the room.
 */
function useRoomPage(roomId: number) {
  return {
    ...useModal(),
    isRoomAdmin: useIsRoomAdmin({ roomId }),
    room: useRoom({ roomId }).data,
  };
}

test('an administrator adds and removes members of a room', async ({ organisation }) => {
  const chat = await (await organisation.signIn('ines')).use(() => useRoomPage(BIRTHDAY_CAKE));
  // Waits until the data confirms that Ines is an administrator here, because the dialog is simply
  // told so by its `isRoomAdmin` prop.
  await expect.poll(() => chat.current.isRoomAdmin).toBe(true);
  chat.current.openModal(ModalType.roomMembers, {}, { roomId: BIRTHDAY_CAKE, isRoomAdmin: true });
  await expect.element(page.getByText('Ines Moreau')).toBeVisible();
  await expect.element(page.getByText('Admin', { exact: true })).toBeVisible();

  await page.getByRole('button', { name: 'Add members' }).click();
  // The same name now belongs to the button that confirms the choice. The locator searches again
  // at each use, so it finds whichever button is on the page at that time.
  const add = page.getByRole('button', { name: 'Add members' });
  await expect.element(add).toBeDisabled();
  await page.getByRole('combobox').fill('Ines');
  // Ines already belongs to the room, so the search must not offer her.
  await expect.element(page.getByRole('option', { name: 'No Options' })).toBeVisible();
  await page.getByRole('combobox').fill('Tomas');
  await page.getByRole('option', { name: 'Tomas Lindqvist' }).click();
  await add.click();

  // Narrows the search to one row, since other members can have a button with the same name.
  const tomas = page.getByRole('listitem').filter({ hasText: 'Tomas Lindqvist' });
  await expect.element(tomas).toBeVisible();
  await tomas.getByRole('button', { name: 'Remove from room' }).click();
  await expect.element(tomas).not.toBeInTheDocument();
  // The added member is gone again, which leaves the three others.
  expect(chat.current.room.members).toHaveLength(3);
});

test('a member whose removal is rejected stays in the dialog, which shows the error', async ({
  organisation,
}) => {
  const kitchen = await (await organisation.signIn('ines')).use(() => useRoomPage(KITCHEN));
  // Simulates an administrator who has just lost that right.
  kitchen.current.openModal(ModalType.roomMembers, {}, { roomId: KITCHEN, isRoomAdmin: true });
  const greta = page.getByRole('listitem').filter({ hasText: 'Greta Halloran' });
  await greta.getByRole('button', { name: 'Remove from room' }).click();
  // Looks for the alert inside Greta's row, so the error must appear beside the member whose
  // removal failed.
  await expect.element(greta.getByRole('alert')).toHaveTextContent('Error ocurred');
  await expect.element(greta).toBeVisible();
});

test('a rejected room name can be corrected in the dialog', async ({ organisation }) => {
  const chat = await (await organisation.signIn('ines')).use(() => useRoomPage(BIRTHDAY_CAKE));
  chat.current.openModal(ModalType.editRoomName, { title: 'Edit name' }, { roomId: BIRTHDAY_CAKE });
  const name = page.getByRole('textbox', { name: 'Chat name' });
  await expect.element(name).toHaveValue('Birthday Cake');
  await name.clear();
  // Submits the emptied field. The message must appear and the dialog must stay open, so that the
  // next step can correct the name in the same field.
  await userEvent.keyboard('{Enter}');
  await expect.element(page.getByText('Enter a room name.')).toBeVisible();
  await name.fill('Summer Party');
  await page.getByRole('button', { name: 'Submit' }).click();
  // The dialog closes only after the new name is accepted, so the room's data can be read right
  // after this.
  await expect.element(name).not.toBeInTheDocument();
  expect(chat.current.room.name).toBe('Summer Party');
});

test("a help desk's own email address can be copied and changed", async ({ organisation }) => {
  const dialogs = await (await organisation.signIn('greta')).use(useModal);
  const saved: string[] = [];
  // Two different addresses, so that the test can tell which one is displayed and which one is
  // copied.
  const folder = { email: 'desk+in@harbourpine.example', defaultInboundEmail: 'help@harbourpine.example' };
  const confirmAction = (address: string) => saved.push(address);
  dialogs.current.openModal(ModalType.folderEmail, {}, { type: 'help_desk', ...folder, confirmAction });

  // Tests that run in parallel share the clipboard.
  const copied = vi.fn(() => document.getSelection()?.toString());
  // Records the text that is selected at the moment of copying. `once` removes the listener after
  // the first copy.
  document.addEventListener('copy', copied, { once: true });
  const address = page.getByRole('textbox', { name: 'Email address' });
  await expect.element(address).toHaveValue(folder.defaultInboundEmail);
  // There is nothing to submit as long as the address is unchanged.
  await expect.element(page.getByRole('button', { name: 'Submit' })).not.toBeInTheDocument();
  // An incomplete address in the field must neither be saved by the copy button nor end up in the
  // copied text.
  await address.fill('half@');
  await page.getByRole('button', { name: 'Copy' }).click();
  // Found by its role, since screen readers have to announce it while the dialog is open.
  await expect.element(page.getByRole('status')).toHaveTextContent('Copied to clipboard');
  expect(saved).toEqual([]);
  // Enters the copied text as the new address. That `folder.email` is then saved proves that this
  // address was copied, not the field's content.
  await address.fill(copied.mock.results[0]?.value ?? '');
  await userEvent.keyboard('{Enter}');
  expect(saved).toEqual([folder.email]);
});
