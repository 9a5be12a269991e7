/*
 * Runs the legacy controls in a real browser and checks what they hand to their surroundings:
 * colors, copied text and reported changes. Tests that need a signed-in member take a wrapper from
 * the `organisation` fixture and render inside it.
 */
import { test } from 'app/testing/organisation';
import { expect, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { CheckBoxSimple } from './CheckBoxSimple';
import { getThemeColor } from './legacyKit';
import { Permission } from './Permission';
import { Pre } from './Pre';
import { ReadOnlyInput } from './ReadOnlyInput';

test('legacy controls accept the tenant\'s color with and without "#"', () => {
  // Each row holds the tenant's setting, then the expected background and text color. 'F0E68C'
  // gains its "#" and comes back in lower case with dark text. 'teal' becomes '#teal', which is no
  // color, so the default pair is expected.
  const cases = [
    ['#1F6F78', '#1f6f78', '#ffffff'],
    ['F0E68C', '#f0e68c', '#333333'],
    ['teal', '#9E3C84', '#ffffff'],
  ];
  for (const [theme_color_a, background, color] of cases) {
    // Replaced between calls, which works only as long as `getThemeColor` reads the settings anew
    // each time.
    window.ZELTO = { appSettings: { theme_color_a } };
    expect(getThemeColor()).toEqual({ background, color });
  }
});

test('the copy button confirms only a successful copy', async ({ organisation }) => {
  const { wrapper } = await organisation.signIn('greta');
  const page = await render(
    <>
      <Pre>{['one, ', 'two']}</Pre>
      <ReadOnlyInput title="Password" name="secret" type="password" value="tide" />
    </>,
    { wrapper },
  );
  // Returns what is selected at the moment of copying, so the assertions can check the copied text
  // without access to the clipboard.
  const copied = vi.fn(() => document.getSelection()?.toString());
  document.addEventListener('copy', copied);
  const [first, second] = page.getByRole('button', { name: 'Copy' }).all();
  await first?.click();
  // The two children of `Pre` have to arrive as one string.
  expect(copied).toHaveLastReturnedWith('one, two');
  await expect.element(page.getByText('copied to clipboard')).toBeVisible();
  await second?.click();
  expect(copied).toHaveLastReturnedWith('tide');
  // Waits until the earlier confirmations are gone. One still on screen would be mistaken for a
  // response to the failing copy below.
  await expect.poll(() => page.getByText('copied to clipboard').elements()).toEqual([]);

  // Makes the browser report a refused copy.
  vi.spyOn(document, 'execCommand').mockReturnValue(false);
  await first?.click();
  await expect.element(page.getByText('copied to clipboard')).not.toBeInTheDocument();
  // The listener sits on the document, which outlives the rendered page.
  document.removeEventListener('copy', copied);
  vi.restoreAllMocks();
});

test("a checkbox in a clickable row changes once, and doesn't click the row", async () => {
  const change = vi.fn();
  const open = vi.fn();
  const page = await render(
    // biome-ignore lint/a11y: simulates a clickable row
    <div onClick={open}>
      <CheckBoxSimple checked={1} label="Archive" handleChange={change} />
    </div>,
  );
  // A click on a label makes the browser click its checkbox too, and both clicks bubble. The
  // handler must still run once, and neither click may reach the row.
  await page.getByText('Archive').click();
  // The box starts checked with 1, so the first change reports the boolean false.
  expect(change).toHaveBeenCalledExactlyOnceWith(false);
  expect(open).not.toHaveBeenCalled();
});

test('the permission picker reports levels, members and groups in one format', async ({ organisation }) => {
  const { wrapper } = await organisation.signIn('greta');
  const report = vi.fn();
  const page = await render(<Permission title="Manage" onChange={report} />, { wrapper });
  // The default level is reported on mount, before any input.
  expect(report).toHaveBeenLastCalledWith({ permissionType: 'admin', permissionValue: 'super' });
  await page.getByLabelText('Security Type').selectOptions('user');
  // Changing the type alone reports nothing: the count is still the one call from mounting.
  expect(report).toHaveBeenCalledOnce();
  await page.getByPlaceholder('search for user').click();
  await userEvent.keyboard('lindqvist');
  await page.getByRole('option', { name: 'Tomas Lindqvist' }).click();
  // Kinds without a choice are still present, as '' or {}, while chosen members come as an array.
  expect(report).toHaveBeenLastCalledWith({
    permissionType: 'user',
    adminLevelSelected: '',
    usersSelected: [expect.objectContaining({ _id: expect.stringMatching(/^users-/) })],
    groupsSelected: {},
  });
  await userEvent.keyboard('{Escape}');
  await page.getByLabelText('Security Type').selectOptions('admin');
  await page.getByLabelText('Admin Level').selectOptions('team');
  // Going back to a level drops the member chosen before: `usersSelected` is {} again.
  expect(report).toHaveBeenLastCalledWith({
    permissionType: 'admin',
    adminLevelSelected: 'team',
    usersSelected: {},
    groupsSelected: {},
  });
});
