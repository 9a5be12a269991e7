import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

test.use({ allowedComplaints: [/Failed to load resource/] });

const button = (member: Page, name: string) => member.getByRole('button', { name, exact: true });

/** The picker of a group of people; it offers what was found once the typing has paused. */
async function invite(member: Page, group: string, text: string, option = text) {
  const picker = member.getByRole('group', { name: group }).getByRole('combobox');
  await picker.fill(text);
  await member.getByRole('option', { name: option }).click();
}

const menuOf = (member: Page) => member.getByRole('navigation').getByRole('link', { name: 'Harbour choir' });

test('a room is made with the keyboard, outlives a refused save, and all who are invited find it in their menu', async ({
  signIn,
  platform,
  browser,
}) => {
  const { database } = platform;
  database.run('DELETE FROM group_members WHERE group_id = 4');
  database.run("INSERT INTO group_members SELECT 4, id FROM members WHERE username = 'tomas'");
  const [ines, tomas] = [await signIn('ines'), await signIn('tomas')];
  await tomas.goto('/');
  await ines.goto('/rooms/new');
  await ines.getByRole('button', { name: /^Discussion/ }).press('Enter');
  await ines.getByLabel('Name of the room').fill('Harbour choir');
  await button(ines, 'Continue >>').press('Enter');
  await button(ines, 'Add folder').press('Enter');
  await ines.keyboard.type('Concerts');
  await button(ines, 'Continue >>').press('Enter');
  await ines.getByLabel('No comments').press('Space');
  await button(ines, 'Continue >>').press('Enter');
  await invite(ines, 'Members', 'Night Shift');
  await invite(ines, 'Members', 'ada@choir.example', 'Add "ada@choir.example"');
  await invite(ines, 'Members', 'ben@choir.example', 'Add "ben@choir.example"');

  await ines.route('**/loops.json', (route) => route.fulfill({ status: 500 }), { times: 1 });
  await button(ines, 'Save').press('Enter');
  await expect(ines.getByText('Something went wrong. Please try again.')).toBeVisible();
  await button(ines, '<< Back').press('Enter');
  await expect(ines.getByLabel('No comments')).toBeChecked();
  await button(ines, 'Continue >>').press('Enter');
  await expect(ines.getByRole('group', { name: 'Members' })).toContainText('ben@choir.example');

  // The answer gets lost, so the member presses once more.
  await ines.route(
    '**/loops.json',
    async (route) => {
      await route.fetch();
      await route.abort();
    },
    { times: 1 },
  );
  await button(ines, 'Save').press('Enter');
  await expect(button(ines, 'Save')).toBeVisible();
  await button(ines, 'Save').press('Enter');
  await expect(ines).toHaveURL(/rooms\/\d+$/);
  expect(database.all("SELECT 1 FROM rooms WHERE name = 'Harbour choir'")).toHaveLength(1);
  await expect(menuOf(ines)).toBeVisible();
  await expect(menuOf(tomas)).toBeVisible();

  const mails = database.all<{ link: string }>(
    "SELECT link FROM mails WHERE recipient LIKE '%@choir.example' AND link LIKE '%pw_token%'",
  );
  expect(mails).toHaveLength(2);
  const ada = await (await browser.newContext({ viewport: { width: 1400, height: 900 } })).newPage();
  await ada.goto(mails[0]?.link ?? '');
  await ada.getByPlaceholder('Password', { exact: true }).fill('a song at sea');
  await ada.getByPlaceholder('Confirm your password').fill('a song at sea');
  await ada.keyboard.press('Enter');
  await expect(menuOf(ada)).toBeVisible();
});
