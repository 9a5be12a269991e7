import { expect, findRoom, test } from './fixtures';

test("disabling a member's account signs them out of the open app immediately", async ({ signIn }) => {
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

test('a double click removes one member from a chat, and a later click the next one', async ({
  signIn,
  platform,
}) => {
  const chat = findRoom(platform, 'Birthday Cake');
  const ines = await signIn('ines');
  await ines.goto(`/rooms/${chat}/chat`);
  await ines.getByRole('button', { name: 'Members' }).click();
  const members = ines.getByRole('dialog').locator('li[aria-busy=false]');
  await expect(members).toHaveText([/Dmitri Sokolov/, /Greta Halloran/, /Ines Moreau/]);
  await members.first().getByRole('button', { name: 'Remove from room' }).click();
  await expect(members).toHaveText([/Greta Halloran/, /Ines Moreau/]);
  // The pointer is over Greta's button now.
  await ines.mouse.down({ clickCount: 2 });
  await ines.mouse.up({ clickCount: 2 });
  await expect(members).toHaveText([/Greta Halloran/, /Ines Moreau/]);
  await ines.mouse.down();
  await ines.mouse.up();
  await expect(members).toHaveText([/Ines Moreau/]);
});

test('the member dialog of a large chat links to the full list, and both can add members', async ({
  signIn,
  platform,
}) => {
  const { database } = platform;
  const chat = findRoom(platform, 'Birthday Cake');
  // The chat has three members already.
  for (let place = 4; place <= 100; place++) {
    const id = database.run(
      "INSERT INTO members (username, email, password, display_name, alias) VALUES (?, ?, '', ?, '')",
      `guest${place}`,
      `guest${place}@harbourpine.example`,
      `Guest ${place}`,
    );
    database.run('INSERT INTO room_members (room_id, member_id) VALUES (?, ?)', chat, id);
  }
  const ines = await signIn('ines');
  const add = async (name: string) => {
    await ines.getByRole('button', { name: 'Add members' }).click();
    await ines.getByRole('combobox').fill(name);
    await ines.getByRole('option', { name }).click();
    await ines.getByRole('button', { name: 'Add members' }).click();
  };
  await ines.goto(`/rooms/${chat}/chat`);
  await ines.getByRole('button', { name: 'Members' }).click();
  await add('Tomas Lindqvist');
  await ines.getByRole('button', { name: 'View all' }).click();
  await expect(ines.getByText('Members of this room: 101')).toBeVisible();
  await add('Adaeze Okafor');
  await expect(ines.getByText('Members of this room: 102')).toBeVisible();
  await expect(ines.getByRole('list', { name: 'Members' })).toContainText('Adaeze Okafor');
  await ines.getByRole('tab', { name: 'Messages' }).click();
  await expect(ines).toHaveURL(`/rooms/${chat}/chat`);
});
