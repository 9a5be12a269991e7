/*
 * Drives the legacy pickers in a browser, signed in to a test organisation, and checks the records
 * that reach `onChange`. Typed addresses come back with the type `unknown` and the text as their
 * name, while members come back as records of the search. Text enters a selection in three ways
 * here: with Enter, through the offered option and by leaving the field.
 */
import { test } from 'app/testing/organisation';
import { expect, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { UserGroupSelect } from './Async/UserGroupSelect';
import { UserSelect } from './Async/UserSelect';

test('a legacy screen gets members in the format of the legacy search', async ({ organisation }) => {
  const { wrapper } = await organisation.signIn('greta');
  const onChange = vi.fn();
  const page = await render(<UserGroupSelect multiple onChange={onChange} />, { wrapper });
  await page.getByPlaceholder('search for user or group').click();
  // One entry is an address, the other a member's name in lower case, which must come back in the
  // member's own spelling and with a user id.
  await userEvent.keyboard('kim@choir.example{Enter}tomas lindqvist{Enter}');
  // The search answers asynchronously, so this waits until the name has become a selected entry.
  // The call is read without polling afterwards.
  await expect.element(page.getByRole('button', { name: 'Remove Tomas Lindqvist' })).toBeVisible();
  expect(onChange.mock.lastCall?.[0]).toMatchObject([
    { _id: 'kim@choir.example', name: 'kim@choir.example', type: 'unknown' },
    { type: 'users', display_user_name: 'Tomas Lindqvist', user_id: expect.any(Number) },
  ]);
});

test('typed text is only offered as an email address if it belongs to nobody', async ({ organisation }) => {
  const { wrapper } = await organisation.signIn('greta');
  const onChange = vi.fn();
  const page = await render(<UserGroupSelect multiple onChange={onChange} />, { wrapper });
  await page.getByPlaceholder('search for user or group').click();
  await userEvent.keyboard('lindqvis');
  // The text has no @ yet, so no option to add it appears beside the member.
  await expect.element(page.getByRole('option')).toHaveTextContent(/^Tomas Lindqvist$/);
  await userEvent.keyboard('@elsewhere.example');
  await page.getByRole('option', { name: 'Add "lindqvis@elsewhere.example"' }).click();
  expect(onChange).toHaveBeenCalledWith([expect.objectContaining({ name: 'lindqvis@elsewhere.example' })]);
});

test('a typed email address counts without being confirmed, until it is changed', async ({
  organisation,
}) => {
  const { wrapper } = await organisation.signIn('greta');
  const onChange = vi.fn();
  const page = await render(<UserGroupSelect multiple onChange={onChange} />, { wrapper });
  const field = page.getByPlaceholder('search for user or group');
  // The second round replaces the address with `zoe`, which isn't one, so leaving the field
  // reports an empty list.
  for (const [text, taken] of [
    ['zoe@elsewhere.example', ['zoe@elsewhere.example']],
    ['zoe', []],
  ] as const) {
    await field.fill(text);
    await userEvent.tab();
    expect(onChange.mock.lastCall?.[0].map(({ name }: { name: string }) => name)).toEqual(taken);
  }
});

test('a picker leaves out the members in `suppressionList`', async ({ organisation }) => {
  const { wrapper } = await organisation.signIn('greta');
  const onChange = vi.fn();
  const page = await render(<UserSelect onChange={onChange} />, { wrapper });
  await page.getByRole('combobox').click();
  const first = page.getByRole('option').first();
  const name = (await first.element()).textContent ?? '';
  await first.click();
  const user_id = onChange.mock.lastCall?.[0].user_id;
  // The new key mounts a fresh picker, without the first choice and with an empty search text.
  await page.rerender(<UserSelect key="again" onChange={onChange} suppressionList={[user_id]} />);
  await page.getByRole('combobox').click();
  // Waits for a result first, since the check for the missing name would also pass while the list
  // is still empty.
  await expect.element(first).toBeVisible();
  await expect.element(page.getByRole('option', { name })).not.toBeInTheDocument();
});
