/*
 * Checks how menu links stored in the plugins table open external pages, and how those pages
 * exchange messages with the app. The tests insert links with different screen types and answer
 * requests to OUTSIDE with PAGE. `ask` posts to the embedded page, which posts the inner message
 * on to the app; what the app sends back comes out as a request to /heard, which the first test
 * records. The steps of that test build on each other, since later ones rely on the page reached
 * and the links cached before.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

const OUTSIDE = 'https://planner.example';

/** An external page that logs the messages it receives from the app, and sends the ones that the test requests. */
const PAGE = `<!doctype html><title>Planner</title><h1>Planner</h1><input aria-label="Note"><script>
  addEventListener('message', ({ data }) => {
    if (data.ask) parent.postMessage(data.ask, '*');
    else fetch('/heard?' + JSON.stringify(data));
  });
</script>`;

/** Makes the embedded page post a message to the app. */
const ask = (page: Page, message: object) =>
  page.evaluate((ask) => document.querySelector('iframe')?.contentWindow?.postMessage({ ask }, '*'), message);

test('embedded pages open in the configured place, know the member, and can navigate the app', async ({
  signIn,
  platform,
}) => {
  // Each key becomes the route and part of the description by which the menu link is found later.
  // The options are spread last, so the `url` of `harmful` replaces the default one.
  for (const [routeAlias, options] of Object.entries({
    wide: { screenType: 'wide', params: [{ name: 'mail', value: 'email' }] },
    dialog: { screenType: 'modal' },
    outside: { screenType: 'external' },
    // The browser percent-encodes this name in the URL.
    'réservé 会': { isLinkInUserProfile: true, profileFieldName: 'job_title' },
    harmful: { screenType: 'wide', url: 'javascript:parent.document.title=1' },
  })) {
    platform.database.run(
      `INSERT INTO plugins (type, description, options, active, security, included)
       VALUES ('MenuLink', ?, ?, 1, 'all', '[]')`,
      `The ${routeAlias} planner`,
      JSON.stringify({ routeAlias, url: `${OUTSIDE}/plan?b=2&a=1`, ...options }),
    );
  }
  // The link with `profileFieldName: 'job_title'` takes its address from this field of the
  // member's profile.
  platform.database.run(
    `UPDATE members SET fields = json_set(fields, '$.job_title.value', ?) WHERE username = 'ines'`,
    `${OUTSIDE}/mine`,
  );
  const ines = await signIn('ines');
  const heard: string[] = [];
  // The route is set on the context rather than the page, so it also answers for the popups that
  // the app opens.
  await ines.context().route(`${OUTSIDE}/**`, (route) => {
    const { search, pathname } = new URL(route.request().url());
    // The recorded text keeps the leading question mark and the JSON quotes, which is why a
    // message is later expected as '?"widePluginViewClosing"'.
    if (pathname === '/heard') heard.push(decodeURIComponent(search));
    return route.fulfill({ contentType: 'text/html', body: PAGE });
  });
  const planner = ines.frameLocator('iframe').getByRole('heading', { name: 'Planner' });
  const menu = ines.getByRole('navigation');
  const close = ines
    .getByRole('dialog')
    .or(ines.getByRole('presentation'))
    .getByRole('button', { name: 'Close' });
  // Opened directly, the dialog has no page behind it; closing it leads to the home page.
  await ines.goto('/dialog');
  await expect(planner).toBeVisible();
  await close.click();
  await expect(ines).toHaveURL('/');
  await ines.goto('/tasks');

  const wide = menu.getByRole('link', { name: 'The wide planner' });
  // While the plug-in's chunk loads, the page with its iframe stays.
  await ines.route(/PluginView-.*\.js/, async (route) => {
    await expect(wide).toBeVisible();
    await route.continue();
  });
  await wide.click();
  await expect(planner).toBeVisible();
  await ask(ines, { action: 'headerUpdate', hide: [{ selector: '#searchIcon' }] });
  await expect(ines.getByRole('banner').getByRole('button', { name: 'Search' })).toBeHidden();
  // The value ends up in the hash of the app's own address, while the iframe's `src` must stay
  // without one. The parameters in `src` come out sorted, so b=2&a=1 turns into a=1&b=2, followed
  // by the member's address under the configured name `mail`.
  await ask(ines, { action: 'changeHash', value: 'june' });
  await expect(ines).toHaveURL('/wide#june');
  // Reloading the iframe would discard what was typed in it.
  await expect(ines.locator('iframe')).toHaveAttribute('src', /\/plan\?a=1&b=2&mail=ines%40[^#]+$/);

  // A page opened outside the app may get the member's session, so the embedded page must not be able to read it.
  const popup = ines.waitForEvent('popup');
  // Of this address, the popup gets the sorted parameters and then the two keys; the expected
  // pattern leaves no room for `#top`.
  const href = `${OUTSIDE}/report?b=2&a=1#top`;
  await ask(ines, { action: 'cordova.InAppBrowser.open', href, addAuthParams: true });
  await expect(await popup).toHaveURL(/\/report\?a=1&b=2&session_key=\w+&shared_key=\w+$/);
  const download = ines.waitForEvent('download');
  // A script in an HTML document would run if the document were opened in a window. So this type
  // must arrive as a download, whereas the plain text below opens in a popup.
  const page = { type: 'text/html', file_name: 'plan.html', arraybuffer: '<script>alert(1)</script>' };
  await ask(ines, { action: 'openSystemFile', ...page });
  expect((await download).suggestedFilename()).toBe('plan.html');
  const shown = ines.waitForEvent('popup');
  await ask(ines, { action: 'openSystemFile', type: 'text/plain', arraybuffer: 'Low tide at noon' });
  await expect((await shown).getByText('Low tide at noon')).toBeVisible();

  // Messages from other windows are ignored.
  await ines.evaluate(() => window.postMessage({ action: 'changeUrl', url: '/support' }, '*'));
  // An address outside the app must not navigate it either. The path in the next message does, so
  // the test ends up on /calendar and not on /support.
  await ask(ines, { action: 'changeUrl', url: 'https://elsewhere.example/' });
  await ask(ines, { action: 'changeUrl', url: '/calendar' });
  await expect(ines).toHaveURL('/calendar');
  await expect.poll(() => heard).toContain('?"widePluginViewClosing"');

  // The links are cached by now, but fetched again for each click.
  await ines.route('**/graphql?op=getMenuPluginSettings', (route) =>
    route.fulfill({ json: { errors: [{ message: 'The links are being mended' }] } }),
  );

  // The click opens the dialog from the cached settings although the request for new ones fails.
  // Closing it returns to /calendar, the page behind it, and not to the home page as after opening
  // it directly.
  await menu.getByRole('link', { name: 'The dialog planner' }).click();
  await expect(planner).toBeVisible();
  await close.click();
  await expect(ines).toHaveURL('/calendar');
  await expect(planner).toBeHidden();

  const opened = ines.waitForEvent('popup');
  await menu.getByRole('link', { name: 'The outside planner' }).click();
  const outside = await opened;
  await expect(outside.getByRole('heading', { name: 'Planner' })).toBeVisible();
  await expect(ines.getByText('This link has opened in an external window')).toBeVisible();
  // A plug-in page in a window of its own reaches the app through `opener`, so its messages count
  // like those of an embedded page.
  await outside.evaluate(() => window.opener.postMessage({ action: 'changeUrl', url: '/tasks' }, '*'));
  await expect(ines).toHaveURL('/tasks');

  // Only the first profile request fails. The button that opens the link again therefore gets the
  // real profile.
  await ines.route(
    '**/graphql?op=getMemberProfile',
    (route) => route.fulfill({ json: { errors: [{ message: 'The profiles are being mended' }] } }),
    { times: 1 },
  );
  await menu.getByRole('link', { name: 'The réservé 会 planner' }).click();
  await expect(ines.getByText('The profiles are being mended')).toBeVisible();
  // Links written by members must not navigate the app's own tab.
  const own = ines.waitForEvent('popup');
  await ines.getByRole('button', { name: 'Open Link again' }).click();
  // Without an opener, the page behind the member's link has no handle on the app's tab.
  expect(await (await own).evaluate(() => window.opener)).toBeNull();
  await ines.goBack();

  // The link opens with its current settings, and only once.
  await ines.unroute('**/graphql?op=getMenuPluginSettings');
  // From here on, the link's screen type in the database is wide or modal, while the app may still
  // hold the external one. A popup would mean that the old setting was used.
  let windows = 0;
  ines.on('popup', () => {
    windows += 1;
  });
  // Changes the setting directly in the database, so the app can learn of it only from the request
  // that the click causes.
  const open = async (screenType: string) => {
    platform.database.run(
      `UPDATE plugins SET options = json_set(options, '$.screenType', ?) WHERE description = 'The outside planner'`,
      screenType,
    );
    await menu.getByRole('link', { name: 'The outside planner' }).click();
  };
  await open('wide');
  await expect(planner).toBeVisible();
  const note = ines.frameLocator('iframe').getByRole('textbox', { name: 'Note' });
  await note.fill('Low tide at noon');
  // The wait starts before the click, so a quick response isn't missed. Checking the note only
  // after the response gives the app the chance to reload the iframe wrongly, which would empty
  // the note.
  const answered = ines.waitForResponse('**/graphql?op=getMenuPluginSettings');
  await open('wide');
  await answered;
  await expect(note).toHaveValue('Low tide at noon');
  await open('modal');
  await close.click();
  await expect(ines).toHaveURL('/tasks');
  expect(windows).toBe(0);

  // The route opens as usual, but the script address must not reach the iframe, where it would run
  // with access to the app's page.
  await menu.getByRole('link', { name: 'The harmful planner' }).click();
  await expect(ines).toHaveURL('/harmful');
  await expect(ines.locator('iframe')).not.toHaveAttribute('src', /javascript/);
});

test('a link can open a window after a request, even in browsers that allow this only for a moment after the click', async ({
  signIn,
  platform,
}) => {
  platform.database.run(
    `INSERT INTO plugins (type, description, options, active, security, included)
     VALUES ('MenuLink', 'The outside planner', ?, 1, 'all', '[]')`,
    JSON.stringify({ routeAlias: 'outside', url: `${OUTSIDE}/plan`, screenType: 'external' }),
  );
  const ines = await signIn('ines');
  await ines
    .context()
    .route(`${OUTSIDE}/**`, (route) => route.fulfill({ contentType: 'text/html', body: PAGE }));
  // Behaves like Safari.
  await ines.addInitScript(() => {
    // The original functions are kept because the replacements below call them. Otherwise
    // `asClick` and the new `setTimeout` would call each other without end.
    const { setTimeout, open } = window;
    let isClick = false;
    // The flag stays set through the synchronous code of the click and the promise callbacks right
    // after it, and a timer then clears it. A response from the network comes too late.
    const asClick = (act?: () => void) => {
      isClick = true;
      act?.();
      setTimeout(() => {
        isClick = false;
      });
    };
    // Capturing on the window sets the flag before the handlers further down the tree run.
    window.addEventListener('click', () => asClick(), true);
    // A timer started during a click passes the permission on to its callback, and so does a timer
    // started in that callback. A chain of timers begun at the click can thus still open a window
    // after a request; a timer started in the response handler can't.
    window.setTimeout = ((act: () => void, delay?: number) =>
      setTimeout(isClick ? () => asClick(act) : act, delay)) as typeof setTimeout;
    window.open = (...page) => (isClick ? open(...page) : null);
  });
  await ines.goto('/tasks');
  const windows: Page[] = [];
  ines.on('popup', (opened) => windows.push(opened));
  // On a busy machine, loading may take longer than the browser's time limit for a click.
  await expect(async () => {
    // Each attempt clicks again and waits up to three seconds. `windows` is kept between attempts,
    // so a popup that opens late still counts.
    await ines.getByRole('navigation').getByRole('link', { name: 'The outside planner' }).click();
    await expect.poll(() => windows.length, { timeout: 3000 }).toBeGreaterThan(0);
  }).toPass();
});
