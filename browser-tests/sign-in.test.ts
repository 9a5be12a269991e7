/*
 * Signs members in by the available ways and checks who is signed in afterwards: with a password,
 * through an identity provider, in the phone app, by joining, by claiming an account and by
 * resetting a password. fillIn fills fields and submits them with Enter; signInAs builds on it.
 * signedInMember reads the name from the settings response, so tests start it before the step that
 * signs in and await it afterwards. openWith opens the app with changed tenant settings.
 */
import type { Page } from '@playwright/test';
import { findMember, startSession } from '../platform/domains/members/sessions';
import { UNCLAIMED } from '../platform/sample/signIns';
import { expect, firstPost, test } from './fixtures';

const PASSWORD = 'welcome aboard';

/**
 * Fields are filled in the order of the object's keys, and Enter is pressed in the last one, which
 * submits the form. The exact match is needed because "Password" would otherwise also find
 * "Confirm your password".
 */
async function fillIn(page: Page, texts: Record<string, string>) {
  for (const [placeholder, text] of Object.entries(texts)) {
    await page.getByPlaceholder(placeholder, { exact: true }).fill(text);
  }
  await page.keyboard.press('Enter');
}

const signInAs = (page: Page, username: string, password = PASSWORD) =>
  fillIn(page, { 'Email or Username': username, Password: password });

/** Waits for the app and returns the signed-in member. */
async function signedInMember(page: Page) {
  // Only responses that arrive after this call are seen. Callers therefore keep the promise, carry
  // out the sign-in and await the name last; calling this after the sign-in could wait for a
  // response that has already passed.
  const response = await page.waitForResponse(/op=GetMySettings/);
  await expect(page.getByPlaceholder('Password')).toBeHidden();
  return ((await response.json()) as { data: { getMySettings: { displayName: string } } }).data.getMySettings
    .displayName;
}

/** Navigates within the app without reloading it. */
const goWithinApp = (page: Page, path: string) =>
  page.evaluate((address) => {
    // The router numbers its history entries.
    window.history.pushState({ idx: (window.history.state?.idx ?? 0) + 1 }, '', address);
    // pushState doesn't fire popstate, so without this event the router wouldn't notice the new
    // address.
    window.dispatchEvent(new PopStateEvent('popstate'));
  }, path);

test("after signing in, the member is on the requested page, and Back doesn't return to the form", async ({
  page,
}) => {
  // This puts an entry into the history before the requested page, so that goBack has somewhere to
  // go.
  await page.goto('/about');
  await page.goto('/posts/3?from=mail#end');
  // The requested address, with its query and hash, has to survive a failed attempt as well as the
  // successful one.
  await signInAs(page, 'ines', 'a wrong one');
  await expect(page.getByRole('alert')).toHaveText('That username and password do not match.');

  const member = signedInMember(page);
  await signInAs(page, 'ines');

  expect(await member).toBe('Ines Moreau');
  await expect(page).toHaveURL('/posts/3?from=mail#end');
  await page.goBack();
  await expect(page).toHaveURL('/');
  await expect(firstPost(page)).toBeVisible();
  await expect(page.getByText('Route not found')).toBeHidden();
});

test('the next member to sign in on the same page sees no data of the previous one', async ({ page }) => {
  await page.goto('/');
  const first = signedInMember(page);
  await signInAs(page, 'ines');
  expect(await first).toBe('Ines Moreau');
  await page.getByRole('main').getByRole('link').first().waitFor();

  // A reload would clear the memory of the page anyway. Staying in the same document tests that
  // the app itself drops the first member's data.
  await goWithinApp(page, '/logout');
  await expect(page).toHaveURL('/login');
  // The text joins cookies and both storages, so a leftover session_key or shared_key would be
  // found wherever it was kept.
  const left = await page.evaluate(() => document.cookie + JSON.stringify([localStorage, sessionStorage]));
  expect(left).not.toContain('_key');

  const second = signedInMember(page);
  await signInAs(page, 'greta');
  expect(await second).toBe('Greta Halloran');
  await expect(page).toHaveURL('/');
});

test('a tab whose session has ended continues with the session of another tab', async ({ page, context }) => {
  await page.goto('/');
  await signInAs(page, 'ines');
  await firstPost(page).waitFor();
  const otherTab = await context.newPage();
  // Signing out here ends the session that the first tab also uses, and the next member's session
  // takes its place in the shared storage.
  await otherTab.goto('/logout');
  await signInAs(otherTab, 'greta');
  await firstPost(otherTab).waitFor();

  // The tab notices it only with its next request.
  await firstPost(page).click();
  const isGretas = (tab: Page) =>
    expect(tab.getByRole('banner').getByRole('img', { name: 'Greta Halloran' })).toBeVisible();
  await isGretas(page);

  // Without its own sessionStorage, the tab can only continue with what all tabs share.
  await otherTab.evaluate(() => window.sessionStorage.clear());
  await otherTab.reload();
  await isGretas(otherTab);
});

test('a member signs in and out through an identity provider', async ({ page }) => {
  await page.goto('/');
  // For this member the username is enough to move on to the provider's page, whose fields are
  // found by label and not by placeholder.
  await fillIn(page, { 'Email or Username': 'oskar' });
  const member = signedInMember(page);
  await page.getByLabel('Password').fill(PASSWORD);
  await page.getByRole('button', { name: 'Continue' }).click();
  expect(await member).toBe('Oskar Nyström');

  await page.goto('/logout');
  await page.getByRole('button', { name: 'Sign out Authenticator' }).click();
  await fillIn(page, { 'Email or Username': 'oskar' });
  // Being asked for the password again shows that the provider's own session has ended too.
  // Otherwise it could have signed the member in without a question.
  await expect(page.getByLabel('Password')).toBeVisible();
});

test.describe('in the phone app', () => {
  test("the phone's browser returns the session through the app's URL scheme", async ({ page }) => {
    await page.goto('/?shell=android');
    await page.getByRole('button', { name: 'Log In' }).click();
    // The wait for the popup starts before the form is submitted, as the window could open before
    // a later wait begins.
    const opened = page.waitForEvent('popup');
    await fillIn(page, { 'Email or Username': 'oskar' });
    const browser = await opened;
    await expect(page.getByText('Waiting...')).toBeVisible();

    // The name is awaited on the app's page although the password is entered in the other window,
    // because the session has to come back to the app.
    const member = signedInMember(page);
    await browser.getByLabel('Password').fill(PASSWORD);
    await browser.getByRole('button', { name: 'Continue' }).click();

    expect(await member).toBe('Oskar Nyström');
  });

  test("a member who leaves the provider's page is told, and can start again", async ({ page }) => {
    await page.goto('/?shell=android');
    await page.getByRole('button', { name: 'Log In' }).click();
    const opened = page.waitForEvent('popup');
    await fillIn(page, { 'Email or Username': 'oskar' });
    await (await opened).getByRole('link', { name: 'Cancel' }).click();
    await expect(page.getByRole('alert')).toContainText('You left the sign-in page');
    // The username is kept, so starting again takes no retyping.
    await expect(page.getByPlaceholder('Email or Username')).toHaveValue('oskar');
  });

  test('an abandoned sign-in returns to the form, and one that finished while the app was in the background signs the member in', async ({
    page,
    platform,
  }) => {
    // The controlled clock has to be in place before the app starts its timer for the waiting
    // sign-in.
    await page.clock.install();
    await page.goto('/?shell=android');
    await page.getByRole('button', { name: 'Log In' }).click();
    await fillIn(page, { 'Email or Username': 'oskar' });
    await expect(page.getByText('Waiting...')).toBeVisible();
    // The jump is 3 minutes and 1 second, or 181 seconds, which has to be longer than the app
    // waits for the provider.
    await page.clock.fastForward('03:01');
    await expect(page.getByRole('alert')).toHaveText('Authentication has failed. Please sign in again.');

    await fillIn(page, { 'Email or Username': 'oskar' });
    await expect(page.getByText('Waiting...')).toBeVisible();
    // A session created in the database takes the place of finishing on the provider's page, so
    // the popup isn't needed.
    const keys = startSession(platform.database, findMember(platform.database, 'oskar')?.id ?? 0);
    const member = signedInMember(page);
    await page.evaluate(({ sessionKey, sharedKey }) => {
      window.localStorage.setItem('session_key', sessionKey);
      window.localStorage.setItem('shared_key', sharedKey);
      // Both keys have to be stored before this call, because the app looks for a finished sign-in
      // when it resumes.
      window.phoneStandIn?.resume();
    }, keys);
    expect(await member).toBe('Oskar Nyström');
  });

  test('a provider that allows the web view signs members in inside the app', async ({ page }) => {
    await page.goto('/?shell=ios');
    await page.getByRole('button', { name: 'Log In' }).click();
    await fillIn(page, { 'Email or Username': 'priya' });
    const member = signedInMember(page);
    // The in-app browser is a frame within the same page, so there is no popup to wait for and its
    // fields are reached through the frame.
    const provider = page.frameLocator('[title="In-app browser"]');
    await provider.getByLabel('Password').fill(PASSWORD);
    await provider.getByRole('button', { name: 'Continue' }).click();
    expect(await member).toBe('Priya Raman');
  });

  test('a member finds their organization and signs in there', async ({ page }) => {
    await page.goto('/?shell=android&package=com.taluvren.all');
    await page.getByRole('button', { name: 'Log In' }).click();
    await fillIn(page, { 'Email or Username': 'support' });
    await expect(page.getByRole('button', { name: 'Fjordline Ferries' })).toBeVisible();
    // The capitals show that the search ignores case. Waiting until the other organization is
    // hidden proves that the list was filtered.
    await page.getByPlaceholder('Search associated apps').fill('HARBOUR');
    await expect(page.getByRole('button', { name: 'Fjordline Ferries' })).toBeHidden();
    await page.getByRole('button', { name: 'Harbour & Pine' }).click();

    const member = signedInMember(page);
    // The username typed before the organization was chosen is carried over, so only the password
    // is left to enter.
    await expect(page.getByPlaceholder('Email or Username')).toHaveValue('support');
    await fillIn(page, { Password: PASSWORD });
    expect(await member).toBe('Support Desk');
  });
});

test("a URL can't change who is signed in, and only trusted pages get the session key", async ({
  page,
  platform,
}) => {
  await page.goto('/?shell=android');
  await page.getByRole('button', { name: 'Log In' }).click();
  const member = signedInMember(page);
  await signInAs(page, 'ines');
  // The sign-in has to be complete before the keys are read, or the comparison would start from
  // empty values.
  await member;
  const keys = () =>
    page.evaluate(() => ['session_key', 'main_domain'].map((name) => localStorage.getItem(name)));
  const before = await keys();

  // One address has the app's own origin, one is on another site and one uses another scheme. Only
  // the first is expected to be opened, with a shared key added to its query.
  const pages = [`${platform.appOrigin}/training?a=1`, 'https://elsewhere.example/', 'otherapp://localhost/'];
  const opened = () =>
    page.evaluate(() => window.phoneStandIn?.calls.filter((call) => call.startsWith('_system')));
  const openAll = async () => {
    // The wait for the window is set up before the loop, since the first address may open it at
    // once.
    const outside = page.waitForEvent('popup');
    for (const tmpSsoRedirect of pages) {
      const query = new URLSearchParams({
        session_key: 'foreign',
        shared_key: 'foreign',
        zelMainUrl: 'elsewhere.example',
        tmpSsoRedirect,
      });
      await page.evaluate((url) => window.phoneStandIn?.openURL(url), `comharbourpinecrew://?${query}`);
    }
    await outside;
    expect(await opened()).toEqual([expect.stringContaining('/training?a=1&shared_key=')]);
    expect(await opened()).not.toContain('foreign');
    // The keys and the domain in the URLs must not replace the stored ones.
    expect(await keys()).toEqual(before);
  };
  await openAll();
  // A member who has a session from the start sees no sign-in page.
  await page.goto('/?shell=android');
  // The list of calls is expected to hold one entry again, so it has to start afresh with this
  // page load. The banner shows that the app has started before the URLs are handed to it.
  await expect(page.getByRole('banner')).toBeVisible();
  await openAll();
});

/** Opens the sign-in page of a tenant with other settings. */
async function openWith(page: Page, settings: object) {
  // The real settings are fetched and the given ones laid over them, so all others keep their
  // values. The route has to exist before the page loads, as the settings are requested at the
  // start.
  await page.route('**/app_settings.json', async (route) => {
    const answer = await (await route.fetch()).json();
    await route.fulfill({ json: { ...answer, app_settings: { ...answer.app_settings, ...settings } } });
  });
  await page.goto('/');
}

test('an organization can ask for a password only from members who have one', async ({ page }) => {
  await openWith(page, { hide_password_field: 1 });
  await expect(page.getByPlaceholder('Email or Username')).toBeVisible();
  await expect(page.getByPlaceholder('Password')).toBeHidden();
  // The username is sent alone first. The error then asks for the password, and the second fillIn
  // adds only that, so the form has to keep the name.
  await fillIn(page, { 'Email or Username': 'ines' });
  await expect(page.getByRole('alert')).toHaveText('Please enter a password to login.');
  const member = signedInMember(page);
  await fillIn(page, { Password: PASSWORD });
  expect(await member).toBe('Ines Moreau');
});

test('staff are directed to the sign-in method of their account', async ({ page }) => {
  await openWith(page, { zelapp_id: 2384 });
  // Under this setting the first form asks for an employee ID or email, and its answer decides the
  // next page: an error, joining, the password form or the identity provider.
  const goOn = (name: string) => fillIn(page, { 'Employee ID or email': name });
  await goOn('nobody');
  await expect(page.getByRole('alert')).toHaveText('Employee ID or Email not registered.');
  await goOn(UNCLAIMED.employeeId);
  await expect(page.getByRole('button', { name: 'Join Now' })).toBeVisible();
  await page.getByRole('link', { name: 'Back' }).click();
  await goOn('ines');
  await expect(page.getByPlaceholder('Email or Username')).toHaveValue('ines');
  // Going back has to return to the first form, so that another name can be tried without a
  // reload.
  await page.goBack();
  await goOn('oskar');
  await expect(page.getByText('Northlight ID')).toBeVisible();
});

test('a new member signs up', async ({ page }) => {
  await page.goto('/join');
  // The order of the keys matters: Enter is pressed in the confirmation field, after the others
  // have been filled.
  const account = {
    Email: 'noor@example.org',
    Password: 'blue ferry',
    'Confirm your password': 'blue ferry',
  };
  await fillIn(page, account);
  // The terms have to be accepted first.
  await expect(page).toHaveURL('/join');
  // The wait starts only now because the first submission isn't supposed to sign anyone in.
  const member = signedInMember(page);
  await page.getByRole('checkbox').check();
  await page.getByRole('button', { name: 'Join Now' }).click();
  // The form has no field for a name, so the part of the email address before the @ is shown.
  expect(await member).toBe('noor');
});

test('a new colleague claims the account prepared for them', async ({ page }) => {
  await page.goto('/claim');
  // The date is found by its label, so it is filled outside fillIn, and before it, because fillIn
  // submits the form.
  await page.getByLabel('Date of birth').fill('1991-07-04');
  await fillIn(page, {
    'Employee ID': UNCLAIMED.employeeId,
    'Email address': 'marisol@example.org',
    'Phone number': '555 0100',
    Password: 'blue ferry',
    'Confirm your password': 'blue ferry',
  });
  await expect(page.getByRole('alert')).toContainText('No unclaimed account');

  const member = signedInMember(page);
  // Only the date changes between the attempts, which shows that it has to match the prepared
  // account along with the employee ID. The other fields have to keep their text after the error.
  await page.getByLabel('Date of birth').fill(UNCLAIMED.dateOfBirth);
  await page.getByRole('button', { name: 'Join Now' }).click();
  expect(await member).toBe(UNCLAIMED.name);
});

test('a forgotten password can be reset once through the link in an email, which signs out all devices', async ({
  page,
  signIn,
}) => {
  // This second device is signed in before the reset, so that its session can be seen to end.
  const phone = await signIn('ines');
  await phone.goto('/');
  await expect(firstPost(phone)).toBeVisible();
  await page.goto('/');
  await page.getByRole('link', { name: "Can't access your account?" }).click();
  await expect(page.getByText('Please enter your email address')).toBeVisible();
  await fillIn(page, { 'Email or Username': 'ines' });
  await expect(page.getByText('you’ll receive an email')).toBeVisible();

  await page.goto('/development/mails');
  // The address is kept in a variable because the same link is opened again at the end.
  const link = await page.getByRole('link').getAttribute('href');
  await page.goto(link ?? '');
  // The two passwords differ in one word, so the form reports a mismatch. The link must not be
  // used up by that, as the corrected attempt has to succeed.
  await fillIn(page, { Password: 'blue ferry', 'Confirm your password': 'blue fairy' });
  await expect(page.getByRole('alert')).toHaveText('Password Mismatch');
  const member = signedInMember(page);
  await fillIn(page, { 'Confirm your password': 'blue ferry' });
  expect(await member).toBe('Ines Moreau');
  // Nothing is done on the other device, so its open page has to notice by itself that the session
  // is over.
  await expect(phone.getByPlaceholder('Password')).toBeVisible();

  await page.goto('/logout');
  await expect(page).toHaveURL('/login');
  // The first reset used the link up. A second one has to be refused even though the passwords
  // match this time.
  await page.goto(link ?? '');
  await fillIn(page, { Password: 'red ferry', 'Confirm your password': 'red ferry' });
  await expect(page.getByRole('alert')).toContainText('has already been used');
});
