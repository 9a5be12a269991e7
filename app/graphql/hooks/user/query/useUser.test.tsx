/*
 * Checks that the same query answers with the record of whoever is signed in.
 */
import { test } from 'app/testing/organisation';
import { expect } from 'vitest';
import { GET_USER, useUser } from './useUser';

test('each member gets their own record', async ({ organisation }) => {
  const ines = await organisation.signIn('ines');
  const user = await ines.use(useUser);
  // The record is undefined until the reply arrives, hence the polling.
  await expect
    .poll(() => user.current.data)
    .toMatchObject({ displayName: 'Ines Moreau', adminLevel: 'none' });

  const greta = await organisation.colleague('greta');
  // Runs the query directly, without the hook.
  expect((await greta.run(GET_USER, {})).getMySettings).toMatchObject({
    username: 'greta',
    adminLevel: 'app',
  });
});
