/*
 * Checks how pages that are already open follow changes to accounts, rights, rooms and
 * memberships. The changes come from GraphQL mutations that a colleague runs or from clicks in the
 * member dialog, and where a test needs a special starting state, it writes that straight into the
 * database. After a change made by a colleague, the test doesn't reload or navigate, so its
 * expectations are met only if the app updates itself.
 */
import { colleague, expect, findRoom, firstPost, test } from './fixtures';

/** What ends the session in which an administrator, Greta, acts as Ines. */
const ENDS = {
  "disabling the member's account": 'disableUser(userId: 1) { id }',
  "disabling the administrator's account": 'disableUser(userId: 3) { id }',
  'signing the administrator out of all devices': 'logUserOutOfAllDevices(userId: 3)',
  "taking away the administrator's rights":
    'setUserAdminLevel(input: { userId: 3, adminLevel: none }) { id }',
};

// Each entry becomes a test of its own, since each mutation ends the session and would leave the
// next one nothing to close.
for (const [what, mutation] of Object.entries(ENDS)) {
  test(`${what} immediately closes the app for an administrator who acts as the member`, async ({
    signIn,
    platform,
  }) => {
    const page = await signIn('ines');
    // Runs after signIn, as an UPDATE needs an existing session row, and before the page loads, so
    // that the app starts in the switched session.
    platform.database.run('UPDATE sessions SET switched_by = 3 WHERE member_id = 1');
    await page.goto('/');
    await expect(firstPost(page)).toBeVisible();
    await colleague(platform, 'support').run(`mutation { ${mutation} }`);
    await expect(page).toHaveURL(/login/);
    await expect(page.getByPlaceholder('Password')).toBeVisible();
  });
}

test('an open page shows a new room name, the loss of a room and new rights without a reload', async ({
  signIn,
  platform,
}) => {
  // The room is private so that the removal further down takes the post away from Ines and not
  // just her membership.
  platform.database.run('UPDATE rooms SET is_private = 1 WHERE id = 1');
  const { publish, run } = colleague(platform, 'support');
  const postId = await publish('Behind closed doors');
  const ines = await signIn('ines');
  await ines.goto(`/posts/${postId}`);
  await expect(firstPost(ines)).toContainText('All Hands >> General');
  const title = ines.getByRole('heading', { name: 'Behind closed doors' });
  await expect(title).toBeVisible();
  // The page may not be listening yet.
  let attempt = 0;
  // Each attempt uses a new name: if the page misses "Crew 1", it gets three seconds before "Crew
  // 2" is sent.
  await expect(async () => {
    attempt += 1;
    await run(`mutation { editRoomName(input: { roomId: 1, name: "Crew ${attempt}" }) { id } }`);
    await expect(firstPost(ines)).toContainText(`Crew ${attempt} >> General`, { timeout: 3000 });
  }).toPass();

  // The loop above has shown that the page is listening, so from here on a mutation is sent just
  // once.
  await run('mutation { removeMemberFromRoom(input: { roomId: 1, userId: 1 }) { id } }');
  await expect(title).toBeHidden();
  await expect(ines).toHaveURL('/home');

  await run('mutation { setUserAdminLevel(input: { userId: 1, adminLevel: app }) { id } }');
  await expect(ines.getByRole('navigation').getByText('Manage', { exact: true })).toBeVisible();
});

test('a double click removes one member from a chat, and a later click the next one', async ({
  signIn,
  platform,
}) => {
  const chat = findRoom(platform, 'Birthday Cake');
  const ines = await signIn('ines');
  await ines.goto(`/rooms/${chat}/chat`);
  await ines.getByRole('button', { name: 'Members' }).click();
  // The locator is evaluated anew at each use, so first() means Dmitri now and Greta once he is
  // gone. Rows marked as busy don't match.
  const members = ines.getByRole('dialog').locator('li[aria-busy=false]');
  await expect(members).toHaveText([/Dmitri Sokolov/, /Greta Halloran/, /Ines Moreau/]);
  await members.first().getByRole('button', { name: 'Remove from room' }).click();
  await expect(members).toHaveText([/Greta Halloran/, /Ines Moreau/]);
  // The pointer is over Greta's button now.
  await ines.mouse.down({ clickCount: 2 });
  // A clickCount of 2 makes this the second half of a double click, which must not remove Greta,
  // who has just moved up under the pointer.
  await ines.mouse.up({ clickCount: 2 });
  await expect(members).toHaveText([/Greta Halloran/, /Ines Moreau/]);
  // Without a clickCount this is a new single click at the same spot, so now Greta is removed.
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
  // The button that opens the form and the one that submits it have the same name. Playwright
  // refuses to click when several elements match, so this works only while one of them is exposed
  // at a time.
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
  // Three members, 97 guests (places 4 to 100) and Tomas make 101; Adaeze then makes 102.
  await expect(ines.getByText('Members of this room: 101')).toBeVisible();
  await add('Adaeze Okafor');
  await expect(ines.getByText('Members of this room: 102')).toBeVisible();
  await expect(ines.getByRole('list', { name: 'Members' })).toContainText('Adaeze Okafor');
  await ines.getByRole('tab', { name: 'Messages' }).click();
  await expect(ines).toHaveURL(`/rooms/${chat}/chat`);
});
