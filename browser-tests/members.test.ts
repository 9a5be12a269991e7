import { expect, test } from './fixtures';

test('a member whose account is disabled loses the open app at once', async ({ signIn }) => {
  const ines = await signIn('ines');
  await ines.goto('/');
  await expect(ines.getByRole('main').getByRole('link').first()).toBeVisible();

  const greta = await signIn('greta');
  await greta.goto('/');
  await expect(greta.getByRole('main').getByRole('link').first()).toBeVisible();
  const disabled = await greta.evaluate(async () => {
    const key = (name: string) => String(window.ZELTO?.getCookie?.(name));
    const headers = { 'x-zelto-session-key': key('session_key'), 'x-zelto-shared-key': key('shared_key') };
    const body = JSON.stringify({ query: 'mutation { disableUser(userId: 1) { disabled } }' });
    return (await fetch('/graphql/graphql', { method: 'POST', headers, body })).json();
  });
  expect(disabled).toEqual({ data: { disableUser: { disabled: true } } });

  await expect(ines).toHaveURL(/login/);
  await expect(ines.getByPlaceholder('Password')).toBeVisible();
});
