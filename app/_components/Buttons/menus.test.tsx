/*
 * Tests the menus that open from buttons, and the texts of MenuList in its different states. The
 * first two tests go through the whole cycle of opening, moving by keyboard and closing or
 * focusing, while the last one renders the list directly. All of them need the wrapper of a
 * signed-in member.
 */
import { MenuList } from 'app/_components/MenuDropdowns/MenuList';
import { test } from 'app/testing/organisation';
import type { MouseEventHandler } from 'react';
import { expect, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { ButtonWithMenu } from './ButtonWithMenu';
import { DropDownMenu } from './DropDownMenu';
import { MoreButton } from './MoreButton';

test("a click in a menu inside a post's row doesn't open the post", async ({ organisation }) => {
  const { wrapper } = await organisation.signIn('ines');
  // React passes events from a portal on to the parents in the component tree, so events in the
  // menu could reach this row even if the menu's elements are elsewhere in the page.
  const openPost = vi.fn();
  const remove = vi.fn();
  const page = await render(
    // biome-ignore lint/a11y: simulates a row that is a link
    <div onClick={openPost} onKeyDown={openPost}>
      <MoreButton
        items={[
          { id: 'owner', label: 'Room owner', isToggle: true, active: true },
          { id: 'remove', label: 'Remove', onClick: remove },
        ]}
      />
    </div>,
    { wrapper },
  );
  const more = page.getByRole('button', { name: 'More' });
  await more.click();
  await expect
    .element(page.getByRole('menuitemcheckbox', { name: 'Room owner', checked: true }))
    .toHaveFocus();
  // The focus starts on the first item, the toggle, so one arrow press reaches "Remove".
  await userEvent.keyboard('{ArrowDown}{Enter}');
  expect(remove).toHaveBeenCalledOnce();
  await expect.element(page.getByRole('menu')).not.toBeInTheDocument();
  await expect.element(more).toHaveFocus();

  await more.click();
  await userEvent.keyboard('{Escape}');
  await expect.element(page.getByRole('menu')).not.toBeInTheDocument();
  // Checked last, so it covers the clicks on the button as well as the keys pressed in the menu.
  expect(openPost).not.toHaveBeenCalled();
});

/**
 * Defined at module level, so the component type stays the same between renders, as ButtonWithMenu
 * requires.
 */
const ProfileButton = ({ onClick }: { onClick: MouseEventHandler }) => (
  <button type="button" onClick={onClick}>
    Profile
  </button>
);
/**
 * The spread also passes on anchorEl and open, which ButtonWithMenu supplies at runtime although
 * the type here names only onClose.
 */
const ProfileMenu = (props: { onClose: () => void }) => (
  <DropDownMenu items={[{ id: 'settings', label: 'Settings' }]} {...props} />
);

test('the arrow keys reach a menu that opened without taking focus', async ({ organisation }) => {
  const { wrapper } = await organisation.signIn('ines');
  const page = await render(<ButtonWithMenu ButtonElement={ProfileButton} MenuElement={ProfileMenu} />, {
    wrapper,
  });
  await page.getByRole('button').click();
  await expect.element(page.getByRole('menuitem')).not.toHaveFocus();
  await userEvent.keyboard('{ArrowDown}');
  await expect.element(page.getByRole('menuitem', { name: 'Settings' })).toHaveFocus();
});

const anna = [{ value: 'Anna Smith' }];

// An error takes precedence over existing items, whereas the loading text appears only while there
// are no items to show.
test.for([
  [{ items: anna, error: new Error() }, 'Error: failed to fetch'],
  [{ items: [], loading: true }, 'Loading...'],
  [{ items: anna, loading: true }, 'Anna Smith'],
  [{ items: [] }, 'No one'],
] as const)('a menu of names with the props %o shows "%s"', async ([props, text], { organisation }) => {
  const { wrapper } = await organisation.signIn('ines');
  const page = await render(<MenuList {...props} onClose={() => undefined} />, { wrapper });
  // Compares the entire text, so "Anna Smith" also proves that no loading text stands beside it.
  expect(page.container.textContent).toBe(text);
});
