/*
 * Runs the show/hide dialog from opening to saving while a second user changes the same setting.
 * The stored result has to contain both changes, which proves that saving merges and doesn't
 * overwrite.
 */
import { ModalType, useModal } from 'app/_components/Modals';
import { useShowHideSetting } from 'app/graphql/hooks/settings';
import { SET_SHOW_HIDE_SETTING } from 'app/graphql/hooks/settings/mutations/useSetShowHideSetting';
import { test } from 'app/testing/organisation';
import { expect } from 'vitest';
import { page, userEvent } from 'vitest/browser';

test('an administrator can hide an element from members and change its style, while a colleague hides it from others', async ({
  organisation,
}) => {
  const greta = await organisation.signIn('greta');
  const element = await greta.use(() => ({
    ...useModal(),
    setting: useShowHideSetting({ name: 'app-name' }).data,
  }));
  // The state that the dialog is opened with, before the colleague's change. The `&nbsp;` checks
  // that an entity in stored CSS becomes an ordinary space.
  const older = { showInclude: [{ type: 'group' as const, id: 3 }], customCSS: 'color:&nbsp;red;' };
  element.current.openModal(ModalType.showHide, {}, { id: 'app-name', setting: older });
  // Differs from `older` only by user 5, so after the save this id can only have come from the
  // colleague.
  const value = { ...older, showExclude: [{ type: 'user', id: 5 }] };
  await (await organisation.colleague('support')).run(SET_SHOW_HIDE_SETTING, {
    input: { name: 'app-name', value },
  });

  await expect.element(page.getByText('Component: "App Name"')).toBeVisible();
  await page.getByRole('combobox', { name: 'Hide this element for:' }).fill('Ines');
  await page.getByRole('option', { name: 'Ines Moreau' }).click();
  await page.getByRole('textbox', { name: 'Custom CSS' }).click();
  // `{End}` moves the caret behind the existing declaration, so the new one is appended to it.
  await userEvent.keyboard('{End} margin: 0');
  await page.getByRole('button', { name: 'Save' }).click();

  // Ines is user 1. The dialog went from no exclusions to user 1, the server from none to user 5,
  // and the merge keeps both.
  await expect
    .poll(() => element.current.setting)
    .toEqual({
      showExclude: [
        { type: 'user', id: 1 },
        { type: 'user', id: 5 },
      ],
      showInclude: [{ type: 'group' as const, id: 3 }],
      customCSS: 'color: red; margin: 0',
    });
  await expect.element(page.getByText('Component:')).not.toBeInTheDocument();
});
