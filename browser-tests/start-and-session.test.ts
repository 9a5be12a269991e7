/*
 * Checks in a real browser how a session begins and ends: idle sign-out, leaving without a
 * network, single sign-on, dead cookies, and starts where requests or scripts fail. A test usually
 * signs a member in through the `signIn` fixture, prepares the page and then opens it. Fake
 * clocks, init scripts and listeners come before `goto`, because the first load must already meet
 * them. Routes that break a single part are removed or changed halfway, which shows whether the
 * app recovers without a new load.
 */
import type { Page } from '@playwright/test';
import { colleague, expect, firstPost, signOutIdleMembers, test } from './fixtures';

test('an idle member is asked to stay and otherwise signed out, even while writing', async ({ signIn }) => {
  const page = await signIn('greta');
  await signOutIdleMembers(page);
  await page.clock.install();
  await page.goto('/posts/3');
  await page.getByRole('button', { name: 'Edit' }).first().click();
  const title = page.getByRole('textbox', { name: 'Title' });
  await title.fill('Half a title');
  const question = page.getByText('You’ve been inactive for a while');

  // The question appears after about 29 idle minutes, and sign-out follows about a minute later.
  await page.clock.fastForward('29:01');
  await expect(question).toBeVisible();
  await page.getByRole('button', { name: 'Dismiss' }).click();
  // Without the reset by Dismiss, these 70 seconds would bring the idle time to 30:11 and sign the
  // member out. `runFor` fires the timers on the way as often as they are due, while `fastForward`
  // fires each due timer at most once.
  await page.clock.runFor(70_000);
  await expect(question).toBeHidden();
  await expect(title).toHaveValue('Half a title');

  // Counted from Dismiss, this makes 1:10 + 28:00 = 29:10, so the question is due again. The last
  // jump leads to 30:15, past the sign-out, although the title still holds unsaved text.
  await page.clock.fastForward('28:00');
  await expect(question).toHaveCount(1);
  // Browsers limit timers in hidden tabs to one per minute.
  await page.clock.fastForward('01:05');
  await expect(page.getByRole('button', { name: 'Log In' })).toBeVisible();
});

test.describe('without a network', () => {
  // On a slow machine, some code hasn't loaded before the network is gone.
  test.use({ allowedConsoleMessages: [/Failed to load resource|WebSocket|server can’t be reached/] });

  // Each entry becomes a test of its own: the key completes the title, and the function signs the
  // member out once the network is gone.
  for (const [way, signOut] of Object.entries({
    'on the first click after hours of sleep': async (page: Page) => {
      // Timers don't run while the laptop sleeps.
      await page.clock.setSystemTime(Date.now() + 3 * 60 * 60_000);
      // `force` skips the check that the post itself would receive the click, so the click is sent
      // even if something covers the post.
      await firstPost(page).click({ force: true });
    },
    'by hand': async (page: Page) => {
      await page.getByRole('button', { name: 'My account' }).click();
      await page.getByRole('menuitem', { name: 'Sign out' }).click();
    },
  }))
    test(`a member who is signed out ${way} can't return to the app with Back`, async ({ signIn }) => {
      const page = await signIn('greta');
      await signOutIdleMembers(page);
      await page.clock.install();
      // The wait starts before `goto` so that a quick response isn't missed. It is awaited before
      // the network goes, because this script couldn't be loaded afterwards.
      const signOutPage = page.waitForResponse('**/assets/dialogs-*.js');
      await page.goto('/');
      await firstPost(page).waitFor();
      await signOutPage;

      await page.context().setOffline(true);
      await signOut(page);
      await expect(page.getByText('The server can’t be reached')).toBeVisible();
      await page.goBack();
      await expect(page).toHaveURL('/logout');
      // The test doesn't reload or click here: the sign-in form has to appear by itself once the
      // network is back.
      await page.context().setOffline(false);
      await expect(page.getByRole('button', { name: 'Log In' })).toBeVisible();
    });
});

test('Back always asks before a dialog with unsaved input closes, even in a slow browser', async ({
  signIn,
}) => {
  const ines = await signIn('ines');
  // The app's own calls of `history.go` take effect 300 ms late, so code that relies on an
  // immediate navigation fails here. `bind` is needed because the browser's function only works
  // with `history` as its `this`.
  await ines.addInitScript(() => {
    const go = window.history.go.bind(window.history);
    window.history.go = (delta) => void window.setTimeout(go, 300, delta);
  });
  await ines.goto('/');
  await ines.getByRole('navigation').getByRole('link', { name: 'Notifications' }).click();
  await ines.getByRole('button', { name: 'Create chat' }).click();
  const name = ines.getByLabel('Chat name');
  await name.fill('Crew');
  // The second round shows that a cancelled Back leaves the history in a state where the next Back
  // is caught too.
  for (const _time of [1, 2]) {
    await ines.goBack();
    await ines.getByRole('button', { name: 'Cancel' }).click();
    await expect(ines).toHaveURL('/notifications');
    await expect(name).toHaveValue('Crew');
  }
});

test('activity in one tab keeps the member signed in in all tabs', async ({ signIn }) => {
  const tab = await signIn('greta');
  const context = tab.context();
  await signOutIdleMembers(context);
  // The clock belongs to the context, so one call moves the time in both tabs.
  await context.clock.install();
  const otherTab = await context.newPage();
  for (const page of [tab, otherTab]) {
    await page.goto('/');
    await firstPost(page).waitFor();
  }
  const questionIn = (page: Page) => page.getByText('You’ve been inactive for a while');

  await context.clock.fastForward('20:00');
  // This movement is the only activity in 40 minutes. `tab` has had no input of its own, yet only
  // 20 idle minutes count for it after the next jump.
  await otherTab.mouse.move(300, 300);
  await context.clock.fastForward('20:00');
  await expect(questionIn(tab)).toHaveCount(0);

  // 20:00 + 9:05 = 29:05 since the movement, so the question is due in the tab that wasn't touched
  // as well.
  await context.clock.fastForward('09:05');
  await expect(questionIn(tab)).toBeVisible();
  // The clocks of the two tabs differ slightly.
  await context.clock.runFor(10_000);
  await otherTab.getByRole('button', { name: 'Dismiss' }).click();
  // Without the click in the other tab, the idle time would now be 29:05 + 0:10 + 1:10 = 30:25,
  // and this tab would be signed out.
  await context.clock.runFor(70_000);
  await expect(questionIn(tab)).toHaveCount(0);
  await expect(firstPost(tab)).toBeVisible();
});

test('single sign-on for an external page ends there, and only trusted pages get the session keys', async ({
  signIn,
  platform,
}) => {
  const wanted = `${platform.appOrigin}/wanted?app=7`;
  // Each row holds the cookie's name, the address in it and the URL where the browser must end up.
  // The `$` matters: it makes the row without keys fail if any parameter is appended, and refused
  // addresses must end at the app's plain start page.
  for (const [name, address, goal] of [
    ['tmp-oauth2-redirect', wanted, /\/wanted\?app=7&shared_key=\w+&session_key=\w+$/],
    ['tmp-oauth2-redirect', 'https://elsewhere.example/', new RegExp(`^${platform.appOrigin}/$`)],
    // The plug-in server, but unencrypted.
    ['tmp-oauth2-redirect', 'http://plugins.taluvren.example/', new RegExp(`^${platform.appOrigin}/$`)],
    ['tmp-oauth2-redirect-wo-keys', wanted, /\/wanted\?app=7$/],
    ['tmp-oauth2-redirect-wo-keys', 'javascript:document.title=1', new RegExp(`^${platform.appOrigin}/$`)],
  ] as const) {
    const page = await signIn('ines');
    await page.route('**/wanted?*', (route) => route.fulfill({ body: 'Here' }));
    await page.context().addCookies([{ name, value: encodeURIComponent(address), url: platform.appOrigin }]);
    await page.goto('/');
    // Either outcome ends the wait, the external page or the app. The URL check below doesn't
    // retry, so it must not run before the navigation is over.
    await expect(
      page.getByText('Here', { exact: true }).or(page.getByRole('main').getByRole('link').first()),
    ).toBeVisible();
    expect(page.url()).toMatch(goal);
    expect(await page.evaluate((key) => window.localStorage.getItem(key), name)).toBeNull();
  }
});

test("invalid session cookies that the page can't delete still lead to a working sign-in form", async ({
  page,
}) => {
  let starts = 0;
  page.on('load', () => {
    starts += 1;
  });
  // The script runs again in every new document, so the dead cookies are back after each load,
  // even if the app or the server removed them.
  await page.addInitScript(() => {
    // biome-ignore lint/suspicious/noDocumentCookie: a cookie as another host of the tenant keeps setting it
    for (const name of ['session_key', 'shared_key']) document.cookie = `${name}=dead; path=/`;
  });
  await page.goto('/');
  await page.getByPlaceholder('Email or Username').fill('ines');
  await page.getByPlaceholder('Password').fill('welcome aboard');
  await page.getByRole('button', { name: 'Log In' }).click();
  await expect(firstPost(page)).toBeVisible();
  // The first load and exactly one more. Polling is needed because the `load` event can come after
  // the first post is visible.
  await expect.poll(() => starts).toBe(2);
});

test('the home feed is requested before the menu, and only once', async ({ signIn }) => {
  const page = await signIn('ines');
  const asked: string[] = [];
  page.on('request', (request) => {
    // Requests without a body have no post data, hence the fallback to an empty object.
    const { type } = request.postDataJSON()?.variables?.input ?? {};
    const operation = new URL(request.url()).searchParams.get('op');
    if (operation === 'GetMyMenu' || type === 'home') asked.push(operation ?? '');
  });
  await page.goto('/');
  await expect(firstPost(page)).toBeVisible();
  // The comparison covers order and length, so a repeated request fails the test just as a swapped
  // pair does.
  expect(asked).toEqual(['GetPostList', 'GetMyMenu']);
});

test('if a busy server rejects every first request, the app shell still loads and gets live events', async ({
  signIn,
  platform,
}) => {
  const page = await signIn('ines');
  const asked: string[] = [];
  // `push` returns the new length, which equals the first position plus one only for a new entry.
  // With `['a']`, asking `b` gives 2 === 2, but asking `a` again gives 3 === 1. Each call records
  // the question, so it must run once per request.
  const isFirst = (question: string) => asked.push(question) === asked.indexOf(question) + 1;
  const errors = [{ message: 'Too busy' }];
  await page.route(/app_settings\.json|graphql\?op=/, (route) =>
    isFirst(route.request().url()) ? route.fulfill({ json: { errors } }) : route.continue(),
  );
  await page.routeWebSocket('**/graphql', (socket) => {
    const server = socket.connectToServer();
    // With this handler, messages from the page reach the server only through `server.send`, while
    // those from the server still pass by themselves. A rejected subscription gets an error under
    // its own `id`, and the server never hears of it.
    socket.onMessage((message) => {
      const { type, id, payload } = JSON.parse(String(message));
      if (type === 'subscribe' && isFirst(payload.operationName))
        socket.send(JSON.stringify({ type: 'error', id, payload: errors }));
      else server.send(message);
    });
  });
  await page.goto('/');
  const home = page.getByRole('navigation').getByRole('link', { name: /^Home/ });
  await expect(home).toHaveAccessibleName(/\d+ unread/);
  // `exec` returns an array, and `Number` converts it through its text: `['3']` becomes 3.
  const unread = Number(/\d+/.exec((await home.textContent()) ?? ''));
  // The first attempt was rejected, so the second is the one that reaches the server. Publishing
  // before it could lose the live event.
  await expect.poll(() => asked.filter((question) => question === 'UnreadPostCountUpdate')).toHaveLength(2);
  await colleague(platform, 'greta').publish('Now it has time');
  await expect(home).toHaveAccessibleName(new RegExp(`${unread + 1} unread`));
});

test('a failed start shows an error with ways to continue', async ({ page }) => {
  await page.addInitScript(() =>
    Object.defineProperty(document, 'cookie', {
      // The property on `document` itself hides the browser's own, so the first read of a cookie
      // throws during the start.
      get: () => {
        throw new Error('Cookies are out of order');
      },
    }),
  );
  await page.goto('/');
  await expect(page.getByText('Cookies are out of order')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Reload' })).toBeVisible();
});

test.describe('without a part of the app', () => {
  test.use({ allowedConsoleMessages: [/./] });

  test('the member is told, can reload, and gets the part as soon as it is available', async ({ signIn }) => {
    const page = await signIn('ines');
    await page.route('**/assets/signedIn-*.js', (route) => route.abort());
    await page.goto('/');
    await page.getByRole('button', { name: 'Reload' }).click();
    await expect(page.getByRole('button', { name: 'Reload' })).toBeVisible();
    // From here on the test clicks nothing, so the app must ask for the script again on its own.
    await page.unroute('**/assets/signedIn-*.js');
    await expect(page.getByRole('main').getByRole('link').first()).toBeVisible();
  });

  test('a page that failed to open offline opens once the network returns', async ({ signIn }) => {
    const page = await signIn('ines');
    await page.goto('/');
    await page.route('**/assets/AddPost-*.js', (route) => route.abort());
    const composer = page.getByRole('complementary');
    await page.getByRole('button', { name: 'New post' }).click();
    await expect(composer.getByRole('button', { name: 'Try again' })).toBeVisible();
    // "Try again" is deliberately not clicked: the page has to open by itself.
    await page.unroute('**/assets/AddPost-*.js');
    await expect(composer.getByRole('tab', { name: 'Private' })).toBeVisible();
  });

  test('a page whose files were replaced by a deployment offers to reload', async ({ signIn }) => {
    const page = await signIn('ines');
    await page.goto('/');
    // The route reads this variable at each request, so the later change to 404 applies to the
    // app's next attempt without a new route.
    let status = 503;
    await page.route('**/assets/CalendarView-*.js', (route) => route.fulfill({ status }));
    await page.getByRole('link', { name: 'Calendar', exact: true }).first().click();
    await expect(page.getByText('The server can’t be reached. Please try again.')).toBeVisible();
    status = 404;
    await expect(page.getByText('There is a new version of the app. Please reload the page.')).toBeVisible();
    await expect(page.getByRole('button', { name: 'Reload', exact: true })).toBeVisible();
  });
});
