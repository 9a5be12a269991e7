/*
 * Runs the app as it behaves on a phone. The first test opens it in its Android shell and uses
 * window.phoneStandIn to press the back button, switch the network off and on and deliver push
 * notices, then checks the page, the recorded calls and the registered devices. The second visits
 * it in a phone browser, where an invitation to install the app appears.
 */
import { expect, firstPost, test } from './fixtures';

const PHONE = { viewport: { width: 390, height: 800 } };

test('the phone app handles the back button, a lost network and push notifications', async ({
  signIn,
  platform,
}) => {
  const page = await signIn('ines', PHONE);
  await page.goto('/?shell=android');
  // The "Like" button serves as the sign that a post is open.
  const post = page.getByRole('button', { name: 'Like' }).first();
  await firstPost(page).click();
  await expect(post).toBeVisible();
  await page.evaluate(() => window.phoneStandIn?.pressBack());
  await expect(post).toBeHidden();

  const offline = page.getByText('an internet connection is required');
  await page.evaluate(() => window.phoneStandIn?.goOffline());
  // Reported twice on purpose: the message must appear only once.
  await page.evaluate(() => window.phoneStandIn?.goOffline());
  await expect(offline).toHaveCount(1);
  // The message can't be dismissed by keyboard; it goes away when the network is back.
  await page.keyboard.press('Escape');
  await expect(offline).toBeVisible();
  await page.evaluate(() => window.phoneStandIn?.goOnline());
  await expect(offline).toBeHidden();

  // A notice that arrives in the foreground is offered as a button, while one from the background
  // opens its post directly.
  const notify = (foreground: boolean) =>
    page.evaluate(
      (additionalData) =>
        window.phoneStandIn?.pushNotice({
          title: 'The ferry is late',
          message: 'By ten minutes',
          count: 4,
          additionalData,
        }),
      { foreground, content_url: '/posts/2' },
    );
  await notify(true);
  await page.getByRole('button', { name: 'The ferry is late' }).click();
  await expect(post).toBeVisible();
  await expect(page.getByText('By ten minutes')).toBeHidden();
  await page.evaluate(() => window.phoneStandIn?.pressBack());
  await notify(false);
  await expect(post).toBeVisible();
  expect(await page.evaluate(() => window.phoneStandIn?.calls)).toContain('badge 4');

  // The back button must not act on what a dialog covers.
  const composer = page.locator('#right-drawer');
  const search = page.getByRole('button', { name: 'Search', exact: true });
  // Both ways of leaving, a click on "Search" and a push notice, have to ask for confirmation
  // while the composer holds unsent input.
  for (const leave of [() => search.click(), () => notify(false)]) {
    await page.getByRole('button', { name: 'New post' }).click();
    await composer.getByRole('tab', { name: 'Private' }).click();
    await composer.getByLabel('Title').fill('Is it always late?');
    await composer.getByLabel('To', { exact: true }).click();
    await expect(page.getByRole('listbox')).toBeVisible();
    // Back closes only the list of suggestions; the composer behind it has to stay open for the
    // next steps.
    await page.evaluate(() => window.phoneStandIn?.pressBack());
    await expect(page.getByRole('listbox')).toBeHidden();
    await composer.locator('[contenteditable=true]').click();
    await page.keyboard.type('@tomas');
    await expect(page.getByRole('listbox')).toBeVisible();
    await page.evaluate(() => window.phoneStandIn?.pressBack());
    await expect(page.getByRole('listbox')).toBeHidden();
    await leave();
    await page.getByRole('button', { name: 'Confirm' }).click();
    await expect(composer.getByLabel('Title')).toBeHidden();
    await expect(page.getByRole('dialog')).toHaveCount(0);
  }
  await expect(post).toBeVisible();
  await page.getByRole('button', { name: 'My account' }).click();
  // A menu left open must not cover the post that the notice opens.
  await notify(false);
  await expect(page.getByRole('menu')).toBeHidden();

  const devices = () => platform.database.all('SELECT platform FROM devices');
  expect(devices()).toEqual([{ platform: 'Android' }]);
  await page.getByRole('button', { name: 'Invite' }).click();
  await page.getByPlaceholder('Email address').fill('ada@choir.example');
  // The notice leads to the logout while an address is typed into the invitation, so this too has
  // to be confirmed first.
  await page.evaluate(() => window.phoneStandIn?.pushNotice({ additionalData: { content_url: '/logout' } }));
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByRole('button', { name: 'Log In' })).toBeVisible();
  // Signing out also removes the device's registration.
  expect(devices()).toEqual([]);
});

test.describe('in a phone browser', () => {
  test.use({
    userAgent: 'Mozilla/5.0 (iPhone; CPU iPhone OS 18_0 like Mac OS X) AppleWebKit/605.1.15 Mobile/15E148',
  });

  test('a visitor is invited to install the phone app until they decline', async ({ page }) => {
    // Answers requests for the store badges locally, so the test doesn't depend on loading the
    // real images.
    await page.route('**/store_badge/**', (route) =>
      route.fulfill({ contentType: 'image/svg+xml', body: '<svg/>' }),
    );
    await page.clock.install();
    await page.goto('/');
    const invitation = page.getByRole('button', { name: 'App Store' });
    await expect(invitation).toBeVisible();
    await page.clock.runFor(6000);
    await page.getByRole('button', { name: 'Close' }).click();
    await expect(invitation).toBeHidden();
    await page.reload();
    // Waits until the page has rendered; on a page that is still blank, the missing invitation
    // would prove nothing.
    await expect(page.getByRole('button', { name: 'Log In' })).toBeVisible();
    await expect(invitation).toBeHidden();
  });
});
