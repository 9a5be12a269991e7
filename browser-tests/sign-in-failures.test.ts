/*
 * Checks what a member sees when signing in, keeping a session or signing out goes wrong. The
 * causes are created from outside the app: intercepted requests, sessions ended in the database, a
 * browser that is offline under a controlled clock, and storage that is full or blocked. signInAs
 * submits the form without waiting for an outcome, so a test can expect either an error or,
 * through isIn, that the password field disappears.
 */
import type { Page, Route } from '@playwright/test';
import { endSessionsOf, findMember } from '../platform/domains/members/sessions';
import { expect, firstPost, signOutIdleMembers, test } from './fixtures';

test.use({ allowedConsoleMessages: [/Failed to load resource|WebSocket connection/] });

async function signInAs(page: Page, username: string) {
  await page.getByPlaceholder('Email or Username').fill(username);
  await page.getByPlaceholder('Password').fill('welcome aboard');
  await page.getByRole('button', { name: 'Log In' }).click();
}

/** The page may detect the expired session by itself at the same moment. */
const reloadPage = (page: Page) => page.reload().catch(() => undefined);

const isIn = (page: Page) => expect(page.getByPlaceholder('Password')).toBeHidden();

/**
 * Each row completes the test's title, names the request to intercept, answers it and gives the
 * text of the alert. A pattern ending in a star also matches an address with a query string; one
 * without it leaves such requests alone.
 */
const FAILURES: [what: string, path: string, answer: (route: Route) => Promise<void>, says: string][] = [
  ['is down', '**/login.json*', (route) => route.abort(), 'The server can’t be reached.'],
  [
    'has a fault',
    '**/login.json*',
    (route) => route.fulfill({ status: 503 }),
    'Something went wrong on the server',
  ],
  [
    'drops the connection',
    '**/login.json',
    (route) => route.abort('connectionreset'),
    'There was an issue logging in.',
  ],
  [
    'returns only one of the keys',
    '**/login.json',
    (route) => route.fulfill({ json: { auth_info: { session_key: 'alone' } } }),
    'There was an issue logging in.',
  ],
  [
    'returns an HTML page',
    '**/login.json',
    (route) => route.fulfill({ body: '<p>' }),
    'There was an issue logging in.',
  ],
];

for (const [what, path, answer, says] of FAILURES) {
  // One test is made for each row; the first is titled "a server that is down shows an error, and
  // the next attempt signs in".
  test(`a server that ${what} shows an error, and the next attempt signs in`, async ({ page }) => {
    await page.goto('/');
    await page.route(path, answer);
    await signInAs(page, 'ines');
    await expect(page.getByRole('alert')).toContainText(says);

    // Removing the route needs the same pattern it was added with. The next attempt only clicks
    // the button, so the form has to keep the username and password after an error.
    await page.unroute(path);
    await page.getByRole('button', { name: 'Log In' }).click();
    await isIn(page);
  });
}

test('a member whose session has expired is told, and returns to the same page after signing in', async ({
  platform,
  signIn,
}) => {
  const page = await signIn('ines');
  await page.goto('/posts/3');
  await page.getByRole('main').getByRole('link').first().waitFor();
  // The session ends on the server only. The browser still holds its keys and has to find out from
  // a refused request.
  endSessionsOf(platform.database, findMember(platform.database, 'ines')?.id ?? 0);

  await reloadPage(page);
  await expect(page.getByRole('status').filter({ hasText: 'Your session has ended.' })).toBeVisible();
  await signInAs(page, 'ines');
  await isIn(page);
  await expect(page).toHaveURL('/posts/3');
});

test('text typed before a session ended waits in its tab, even if another member signs in first', async ({
  platform,
  signIn,
}) => {
  const page = await signIn('ines');
  // Both tabs belong to one browser context and so share localStorage and cookies, while each has
  // its own sessionStorage.
  const otherTab = await page.context().newPage();
  await page.goto('/');
  await page.getByRole('link', { name: /^Birthday Cake/ }).click();
  const message = page.getByRole('textbox', { name: 'type your message...' });
  await message.fill('I bring the candles');
  // The draft may be written a moment after the typing. Reloading before it is stored would lose
  // the text the test looks for later.
  await expect.poll(() => page.evaluate(() => JSON.stringify(localStorage))).toContain('candles');
  endSessionsOf(platform.database, findMember(platform.database, 'ines')?.id ?? 0);

  await reloadPage(page);
  await otherTab.goto('/');
  // Both tabs have to show the form before one of them signs in; otherwise the first tab might
  // never have left the old session.
  for (const tab of [page, otherTab]) await expect(tab.getByPlaceholder('Password')).toBeVisible();
  await signInAs(otherTab, 'ines');
  await expect(otherTab.getByRole('main').getByRole('link').first()).toBeVisible();
  // The first tab isn't touched after its reload. It has to notice the sign-in of the other tab by
  // itself and bring the draft back.
  await expect(message).toHaveText('I bring the candles');
});

test('a failed sign-out shows an error and is completed as soon as possible', async ({ signIn }) => {
  const page = await signIn('ines');
  // Only the DELETE request fails. Others to the same address continue, so the sign-in page itself
  // can still load.
  await page.route('**/login', (route) =>
    route.request().method() === 'DELETE' ? route.abort() : route.continue(),
  );
  await page.goto('/logout');
  await expect(page.getByRole('alert')).toContainText('The server can’t be reached.');

  await page.unroute('**/login');
  // Nothing is clicked after the route is removed, so the app has to repeat the sign-out on its
  // own.
  await expect(page.getByPlaceholder('Password')).toBeVisible();
});

test("a laptop that wakes up after hours doesn't continue the old session", async ({ signIn }) => {
  const page = await signIn('greta');
  await signOutIdleMembers(page);
  // The clock has to be installed before the app loads, so that its timers and dates use the
  // controlled time from the start.
  await page.clock.install();
  await page.goto('/');
  await firstPost(page).waitFor();
  // The connection is cut before the time jumps, so the sign-out that is due can't reach the
  // server.
  await page.context().setOffline(true);
  // A jump fires each due timer at most once, as after waking from sleep, instead of running
  // through eight hours of ticks.
  await page.clock.fastForward('08:00:00');
  // The movement is the activity of a member who returns. It must not prolong a session that ran
  // out in the meantime.
  await page.mouse.move(300, 300);
  await expect(page.getByRole('alert')).toContainText('The server can’t be reached.');
  await page.context().setOffline(false);
  await expect(page.getByRole('button', { name: 'Log In' })).toBeVisible();
});

test('a member whose browser storage is full can still sign in, in every tab', async ({ page, platform }) => {
  await page.goto('/');
  await page.evaluate(() => {
    // The inner loop has no end condition and stops when setItem throws. Values start at 4,194,304
    // characters and are halved down to one, so each round fills the gap that the previous size
    // left. Keys combine size and place, so no value overwrites another.
    for (let size = 2 ** 22; size >= 1; size /= 2) {
      try {
        for (let place = 0; ; place += 1) localStorage.setItem(`${size} ${place}`, 'x'.repeat(size));
      } catch {
        // A smaller value may still fit.
      }
    }
  });
  await page
    .context()
    .addCookies([{ name: 'of_another_script', value: 'long enough', url: platform.appOrigin }]);
  // The reload makes the app start with storage that is already full, and with a cookie it didn't
  // set.
  await page.reload();
  await signInAs(page, 'ines');
  await isIn(page);
  // A new tab has an empty sessionStorage, so the session has to reach it by a way that tabs
  // share.
  const otherTab = await page.context().newPage();
  await otherTab.goto('/');
  await expect(otherTab.getByRole('main').getByRole('link').first()).toBeVisible();
});

test('a member whose browser blocks storage is told why signing in fails', async ({ page }) => {
  // An init script runs before the page's own scripts on each load, so the app never sees the real
  // storage. The error comes from reading the property itself, before any method of the storage is
  // called.
  await page.addInitScript(() => {
    const forbid = () => {
      throw new DOMException('Access is denied for this document.', 'SecurityError');
    };
    for (const name of ['localStorage', 'sessionStorage'])
      Object.defineProperty(window, name, { get: forbid });
    // Cookies fail differently from the storage: writing one raises no error, and reading returns
    // an empty string afterwards.
    Object.defineProperty(document, 'cookie', { get: () => '', set: () => undefined });
  });
  await page.goto('/');
  await signInAs(page, 'ines');
  await expect(page.getByRole('alert')).toContainText('didn’t save your sign-in');
});

test("a member whose organization's server is down can choose another organization", async ({ page }) => {
  await page.goto('/?shell=android&package=com.taluvren.all');
  await page.getByRole('button', { name: 'Log In' }).click();
  await page.getByPlaceholder('Email or Username').fill('support');
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: 'Fjordline Ferries' }).click();

  // The two names differ by a space, and a name matches regardless of case but not of spaces, so
  // each finds its own button.
  await page.getByRole('button', { name: 'Login' }).click();
  await page.getByRole('button', { name: 'Log In' }).click();
  await expect(page.getByRole('button', { name: 'Find My App' })).toBeVisible();
});
