/*
 * Follows a new member from invitation to room owner, once on a wide screen and once on a phone,
 * and checks that a profile can be scrolled from above its lists. The long test alternates between
 * an administrator's page and the newcomer's, with the invitation link and the new member's id
 * read from the database in between. Its steps build on one another: the account needs the mailed
 * link, and the job title saved in the profile is looked for again at the end. `scrollTo` serves
 * both tests.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, findRoom, test } from './fixtures';

/**
 * A file held in memory, in the shape that Playwright's file chooser accepts, so the upload needs
 * nothing on disk.
 */
const PICTURE = {
  name: 'me.png',
  mimeType: 'image/png',
  buffer: Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
    'base64',
  ),
};

/** Scrolls until the row is visible. Rows outside the viewport may not be rendered. */
async function scrollTo(member: Page, row: Locator) {
  // Wheel events go to whatever lies under the pointer, so it must rest on the panel first.
  await member.getByRole('tabpanel').getByText('All Hands').hover();
  // Scrolls down 500 pixels per attempt and gives the row half a second to appear, for up to 20
  // seconds. It doesn't scroll up, so the row must lie below the starting position.
  await expect(async () => {
    await member.mouse.wheel(0, 500);
    await expect(row).toBeInViewport({ timeout: 500 });
  }).toPass({ timeout: 20_000 });
}

// Registers the same test twice. The options go to both members' browser contexts, so the two
// sides use the same colours and screen size.
for (const [device, options] of [
  ['a wide screen', { colorScheme: 'light' }],
  ['a phone', { colorScheme: 'dark', viewport: { width: 390, height: 844 } }],
] as const) {
  test(`on ${device}, a new member is invited, signs up, fills in their profile and becomes a room's owner`, async ({
    browser,
    baseURL,
    platform,
    signIn,
  }) => {
    const greta = await signIn('greta', options);
    await greta.goto('/');
    await greta.getByRole('button', { name: 'Invite' }).click();
    const addresses = greta.getByPlaceholder('Email address');
    await addresses.fill('ines@harbourpine.example');
    await expect(greta.getByText('already belongs to a member')).toBeVisible();
    await expect(greta.getByRole('button', { name: 'Send invites' })).toBeDisabled();
    await greta.getByRole('button', { name: 'Add more' }).click();
    // There are two address fields by now, and the last is the new one. The first keeps the
    // existing member's address, to check that one refused address doesn't stop the other
    // invitation.
    await addresses.last().fill('pia@fresh.example');
    await greta.getByPlaceholder('First name').fill('Pia');
    await greta.getByPlaceholder('Last name').fill('Lund');
    await greta.getByRole('button', { name: 'Send invites' }).click();
    await expect(greta.getByText('Your invitations have been sent')).toBeVisible();
    await expect(greta.getByText('Not invited: ines@harbourpine.example')).toBeVisible();

    const mail = platform.database.one<{ link: string }>(
      "SELECT link FROM mails WHERE recipient = 'pia@fresh.example'",
    );
    // A context of its own keeps the newcomer's session apart from the administrator's. The test
    // creates it by hand and therefore closes it at the end.
    const context = await browser.newContext({ baseURL, ...options });
    const pia = await context.newPage();
    await pia.goto(mail?.link ?? '');
    await pia.getByPlaceholder('Password', { exact: true }).fill('blue ferry');
    await pia.getByPlaceholder('Confirm your password').fill('blue ferry');
    await pia.keyboard.press('Enter');
    await expect(pia.getByRole('heading', { name: 'Home' })).toBeVisible();

    const { id } = platform.database.one<{ id: number }>(
      "SELECT id FROM members WHERE email = 'pia@fresh.example'",
    ) ?? { id: 0 };
    await pia.goto(`/members/${id}/profile`);
    await pia.getByRole('button', { name: 'Edit' }).click();
    await pia.getByLabel('Job title').fill('Deckhand');
    // Listening starts before the click and is awaited after it. Awaiting here would block, as
    // nothing would have opened the chooser yet.
    const chooser = pia.waitForEvent('filechooser');
    await pia.getByRole('button', { name: 'Select photo' }).click();
    await (await chooser).setFiles(PICTURE);
    await expect(pia.locator('main img[title="Pia Lund"]')).toBeVisible();

    await pia.getByRole('tab', { name: 'Notification settings' }).click();
    await pia.getByRole('switch', { name: 'Likes: Email' }).uncheck();
    await pia.getByRole('tab', { name: 'Profile' }).click();
    // The job title hasn't been saved yet, so it must survive the visit to the other tab.
    await expect(pia.getByLabel('Job title')).toHaveValue('Deckhand');
    await pia.getByRole('button', { name: 'Save changes' }).click();
    await expect(pia.getByText('(Deckhand)')).toBeVisible();

    const photoWall = findRoom(platform, 'Photo Wall');
    await pia.goto('/subscribed');
    const unsubscribe = pia.getByRole('button', { name: 'Do you want to unsubscribe from Photo Wall?' });
    await scrollTo(pia, unsubscribe);
    await unsubscribe.click();
    await pia.getByRole('button', { name: 'Confirm' }).click();
    await expect(pia.getByText('You are no longer subscribed to Photo Wall')).toBeVisible();
    await pia.goto(`/rooms/${photoWall}`);
    await pia.getByRole('button', { name: 'Subscribe', exact: true }).click();
    await expect(pia.getByRole('button', { name: 'Subscribed' })).toBeVisible();
    await pia.goto('/subscribed');
    // The locator is evaluated afresh, so finding the button again proves that the room is back in
    // the list after subscribing.
    await scrollTo(pia, unsubscribe);

    await greta.goto(`/rooms/${photoWall}/members`);
    const row = greta.getByRole('listitem').filter({ hasText: 'Pia Lund' });
    await greta.locator('main input').first().fill('Pia');
    await row.getByRole('button', { name: 'More' }).click();
    await greta.getByRole('menuitemcheckbox', { name: 'Owner' }).click();
    await expect(row.getByText('Owner', { exact: true })).toBeVisible();
    await row.getByText('Pia Lund').click();
    await expect(greta.getByText('(Deckhand)')).toBeVisible();
    await greta.goBack();
    // Going back from the profile must lead to a member list that still shows this row.
    await expect(row).toBeVisible();
    await context.close();
  });
}

test('a profile scrolls while the pointer is over one of its lists', async ({ signIn }) => {
  const ines = await signIn('ines');
  await ines.goto('/members/2/profile');
  // The pointer rests on a list inside the profile, so the wheel has to move the page from there.
  // The last link is looked up again on each attempt, in case scrolling renders more.
  await scrollTo(ines, ines.getByRole('tabpanel').getByRole('link').last());
});
