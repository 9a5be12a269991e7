/*
 * Drives the page on which administrators manage mini apps, under bad network conditions. The
 * first test delays chosen responses so that they arrive late or out of order, then compares the
 * deleted rows in the database with the rows that were clicked. The second fills in forms by
 * keyboard while submissions are rejected, fail or lose their responses, and checks that input
 * survives and that repeated submissions leave no duplicates. It ends with the view of a member
 * who isn't an administrator.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { loseResponse } from './slowNetwork';

// The browser logs this for failed requests, such as the status 500 that the second test provokes.
test.use({ allowedConsoleMessages: [/Failed to load resource/] });

const UNREACHABLE = /^The server can’t be reached/;

/**
 * Playwright matches names as substrings by default; without exact, "Name" would also find any
 * button whose name merely contains it.
 */
const button = (member: Page, name: string) => member.getByRole('button', { name, exact: true });

async function choose(member: Page, label: string, option: string) {
  await member.getByRole('combobox', { name: label }).click();
  await member.getByRole('option', { name: option, exact: true }).click();
}

/**
 * The dialog has to name the app before the deletion is confirmed, so a mix-up of rows fails here
 * and not after the wrong app is gone.
 */
async function confirmDeletion(member: Page, name: string) {
  await member.getByRole('group', { name }).getByRole('button', { name: 'Delete MiniApp' }).click();
  await expect(member.getByRole('dialog')).toContainText(`Delete ${name}`);
  await button(member, 'Confirm Delete').click();
}

/** The sample's two accounts have thirty apps each, with the same names. */
test('with late responses, a click still acts on the app in the clicked row', async ({
  signIn,
  platform,
}) => {
  const greta = await signIn('greta');
  // Delays of the next responses in seconds; all others arrive at once.
  const delays: number[] = [];
  await greta.route(/\/apps\/.*\.json/, async (route) => {
    // The delay is taken when the request is made, so the delays apply in the order of the
    // requests, and a request that finds the list empty isn't delayed.
    const seconds = delays.shift() ?? 0;
    // The response is fetched before the wait, so it shows the server's state at the time of the
    // request, however late it is delivered.
    const response = await route.fetch();
    await new Promise((resolve) => setTimeout(resolve, seconds * 1000));
    await route.fulfill({ response });
  });
  await greta.goto('/platform');

  // The list of Harbour Operations takes three seconds and that of Guest Services, requested after
  // it, one second. The response to the abandoned choice therefore arrives last and must not
  // replace the newer list.
  delays.push(3, 1);
  await choose(greta, 'Select Account', 'Harbour Operations');
  await choose(greta, 'Select Account', 'Guest Services');
  const idOfFirst = greta.locator('[data-column=ID]').nth(1);
  // With the same app names in both accounts, only the id tells the lists apart: the first row has
  // 31 for Guest Services and 1 for Harbour Operations.
  await expect(idOfFirst).toHaveText('31');
  // Opens an app's details while the other account's list is still loading.
  delays.push(3);
  await button(greta, 'Details of Boatyard Checklist').click();
  await button(greta, 'Name').click();
  await button(greta, 'Name').click();
  // The details opened above have to stay with the same app after the two clicks on "Name".
  await expect(greta.getByRole('group', { name: 'Boatyard Checklist' })).toBeVisible();
  await expect(greta.getByText('Page 1 of 3')).toBeVisible();
  await confirmDeletion(greta, 'Boatyard Checklist');
  await expect(greta.getByRole('progressbar', { name: 'deleted' })).toHaveCount(1);

  // An older response must not restore rows that a newer one has removed.
  delays.push(3, 0);
  // This refresh takes the delay of 3 and the next one the 0, so the second response overtakes the
  // first.
  await button(greta, 'Refresh').click();
  // The new name can come only from a response fetched after this update, so the rows already on
  // the page can't satisfy the wait below.
  platform.database.run("UPDATE mini_apps SET name = 'Attic Checklist' WHERE id = 31");
  await button(greta, 'Refresh').click();
  await expect(button(greta, 'Details of Attic Checklist')).toBeVisible();

  delays.push(2);
  await choose(greta, 'Select Account', 'Harbour Operations');
  // During the two seconds of delay, the table of the previous account must be gone already, or a
  // click could still hit one of its rows.
  await expect(greta.getByRole('table')).toHaveCount(0);
  await expect(idOfFirst).toHaveText('1');
  // The details of an app must not stay open after a switch to another account.
  await expect(greta.getByRole('group', { name: /Checklist/ })).toHaveCount(0);
  await button(greta, 'Details of South Pier Checklist').click();
  await confirmDeletion(greta, 'South Pier Checklist');
  await expect(greta.getByRole('progressbar', { name: 'deleted' })).toHaveCount(1);
  // Id 33 is the Boatyard Checklist deleted in Guest Services and id 2 the South Pier Checklist
  // deleted in Harbour Operations. An app of the same name in the other account would show up here
  // with a different id.
  const deleted = platform.database.all('SELECT id, account_id FROM mini_apps WHERE deleted ORDER BY id');
  expect(deleted).toEqual([
    { id: 2, account_id: 1 },
    { id: 33, account_id: 2 },
  ]);
});

test('an account is connected and an app created with the keyboard; rejected forms keep their input, and members find the app', async ({
  signIn,
  platform,
}) => {
  const { database } = platform;
  const greta = await signIn('greta');
  await greta.goto('/platform');
  await button(greta, 'Create Account').press('Enter');
  // Limited to the dialog, because the button that opens it has the same name.
  const createAccount = greta.getByRole('dialog').getByRole('button', { name: 'Create Account' });
  await greta.getByLabel('Account Name').fill('Library');
  await greta.getByLabel('AWS Access Key').fill('REFUSED');
  await greta.getByLabel('AWS Access Secret').fill('low tide');
  await greta.keyboard.press('Enter');
  await expect(greta.getByText('The provider doesn’t accept this key and secret.')).toBeVisible();
  // Only the key is typed again; the name and the secret have to survive the rejection.
  await greta.getByLabel('AWS Access Key').fill('KEY');
  await greta.keyboard.press('Enter');
  await createAccount.press('Enter');
  await expect(greta.getByText('Please select a domain.')).toBeVisible();
  await choose(greta, 'Domain For Mini apps', 'labs.harbourpine.example');
  // This answers in place of the server and just once, so the next submission gets through again.
  await greta.route('**/accounts/1/platform.json', (route) => route.fulfill({ status: 500 }), { times: 1 });
  await createAccount.press('Enter');
  await expect(greta.getByText('Something went wrong. Please try again.')).toBeVisible();
  await expect(greta.getByLabel('Account Name')).toHaveValue('Library');
  // A member who gets no response can't tell whether the account was created and sends the form
  // again. The single row found below shows that the repetition adds no second account.
  await loseResponse(greta, '**/accounts/1/platform.json');
  await createAccount.press('Enter');
  await expect(greta.getByText(UNREACHABLE)).toBeVisible();
  await createAccount.press('Enter');
  await expect(greta.getByRole('dialog')).toHaveCount(0);
  expect(database.all("SELECT 1 FROM cloud_accounts WHERE name = 'Library'")).toHaveLength(1);

  await choose(greta, 'Select Account', 'Library');
  await button(greta, 'Create App').press('Enter');
  await choose(greta, 'Base Container Framework Type', 'Sketch Upload');
  await greta.getByLabel('MiniApp Name').fill('Failing Index');
  // The file name and the type claim a zip, but the content is just the two letters "no", so only
  // a look at the content can reject it.
  await greta
    .getByLabel(/^Zip File/)
    .setInputFiles({ name: 'a.zip', mimeType: 'application/zip', buffer: Buffer.from('no') });
  await greta.getByLabel('MiniApp Name').press('Enter');
  await expect(greta.getByText('The file has to be a zip')).toBeVisible();
  await choose(greta, 'Base Container Framework Type', 'PHP Taluvren Plugin Framework');
  for (const room of ['Support Room', 'Realtime Chat Room'])
    await greta.getByLabel(`Add ${room}`).press('Space');
  // The submission with the misspelt name loses its response and is then repeated with the name
  // corrected. Only one app may be in creation afterwards.
  await greta.getByLabel('MiniApp Name').fill('Failing Indes');
  await loseResponse(greta, '**/apps/*/platform.json');
  await greta.getByLabel('MiniApp Name').press('Enter');
  await expect(greta.getByText(UNREACHABLE)).toBeVisible();
  await greta.getByLabel('MiniApp Name').fill('Failing Index');
  await greta.getByLabel('MiniApp Name').press('Enter');
  await expect(greta.getByRole('progressbar', { name: 'creating' })).toHaveCount(1);
  // The pattern would also find rooms named after "Failing Indes", so this proves that both rooms
  // exist once and carry the corrected name.
  const rooms = database.all("SELECT name FROM rooms WHERE name LIKE 'Failing%' ORDER BY name");
  expect(rooms).toEqual([{ name: 'Failing Index Chat' }, { name: 'Failing Index Help Desk' }]);

  // Skips the build's waiting time.
  database.run("UPDATE mini_apps SET build_started = 0 WHERE name = 'Failing Index'");
  await button(greta, 'Details of Failing Index').press('Enter');
  await button(greta, 'Refresh').press('Enter');
  await button(greta, 'Redeploy').press('Enter');
  await expect(greta.getByRole('progressbar', { name: 'creating' })).toBeVisible();
  // While the app is being created again, a second redeployment can't be started.
  await expect(button(greta, 'Redeploy')).toHaveCount(0);

  await button(greta, 'Set MiniApp Endpoint').press('Enter');
  await greta.getByLabel('Enter desired endpoint').fill('/the index');
  await greta.keyboard.press('Enter');
  await expect(greta.getByText('An endpoint consists of')).toBeVisible();
  // Opening the form again brings back the rejected endpoint, so that it can be corrected instead
  // of retyped.
  await button(greta, 'Set MiniApp Endpoint').press('Enter');
  await expect(greta.getByLabel('Enter desired endpoint')).toHaveValue('/the index');
  await greta.getByLabel('Enter desired endpoint').fill('/index');
  await greta.keyboard.press('Enter');
  await expect(greta.getByRole('dialog')).toHaveCount(0);

  await button(greta, 'Group Permissions').press('Enter');
  await greta.getByRole('dialog').getByRole('combobox').fill('Everybody');
  await greta.getByRole('option', { name: 'Everybody' }).click();
  await button(greta, 'Set Permissions').click();
  await expect(greta.getByText('1 Groups')).toBeVisible();

  const ines = await signIn('ines');
  await ines.goto('/platform');
  // Ines gets a notice in place of the management page, yet finds the app in her navigation after
  // "Everybody" was given permission.
  await expect(ines.getByText('Only administrators can manage mini apps.').first()).toBeVisible();
  await expect(ines.getByRole('navigation').getByText('Failing Index', { exact: true })).toBeVisible();
});
