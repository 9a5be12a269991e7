/*
 * Prepares the legacy page once, then checks what this leaves on the window: the helpers in `z`,
 * the global `$`, the phone bridge and the handler for the app's own URLs. The tests share that
 * page, the settings, the cookies and one mock that receives sign-on results, so their order
 * matters. Setting `hybridShell` makes the page count as the phone app; the tests that set it
 * delete it at their end, so that the next one starts as a plain browser page.
 */
import { setCookie } from 'app/_helpers/auth';
import { prepareLegacyPage } from 'app/_helpers/prepareLegacyPage';
import { appRouter } from 'app/_helpers/router/appRouter';
import { zelto } from 'app/_helpers/zelto';
import { createMemoryRouter } from 'react-router';
import { beforeAll, expect, test, vi } from 'vitest';

/**
 * Takes the place of the store's dispatch. Its calls add up over the whole file, which is why the
 * sign-on test expects one call and later two.
 */
const report = vi.fn<Parameters<typeof prepareLegacyPage>[0]>();

beforeAll(() => {
  zelto().appSettings = { theme_color_a: '268fce', cdn_url: 'https://files.example' };
  // Exists before the page is prepared, so that a later test can tell what is kept (`own`) from
  // what is reset (`transfers`).
  window.zelBridge = { own: 1, transfers: ['stale'] };
  prepareLegacyPage(report);
});

test('external scripts find the helpers that they use', () => {
  const { z } = window;
  if (!z) throw new Error('z is missing');
  const ann = { display_user_name: 'Ann Lee' };
  // Each entry pairs a result with the value wanted.
  const results = {
    light: [z.getTextColorBasedOffThemeA(), '#FFF'],
    luminance: [z.colorLuminance('#abc', -0.5), '#555e66'],
    shade: [z.shadeColor('#000000', 0.5), '#808080'],
    size: [z.imageSize('pic.jpeg', 80, 80), 'https://files.example/pic_80x80.jpeg'],
    initials: [/>AL<\/span>$/.test(z.userAvatar(ann, 40, 40)), true],
    unnamed: [
      /title="Ann Lee".*>AL</.test(
        z.userAvatar({ ...ann, first_name: '', email: '', alias: 'annl' }, 40, 40),
      ),
      true,
    ],
    attack: [z.userAvatar({ alias: '"><script>' }, 40, 40).includes('<script'), false],
    many: [
      [999, 1000, 1150, 1239, 999_999, 2_500_000].map(z.commaNumberK),
      ['999', '1K', '1.15K', '1.23K', '999.99K', '2.5M'],
    ],
    fraction: [z.commaNumber(1234.5678), '1,234.5678'],
    nothing: [z.strip(), ''],
    truncate: [
      [z.truncate('one two three', 5), z.truncate('x'.repeat(9), 5)],
      ['one...', 'xxxxxxxxx...'],
    ],
    title: [z.toTitleCaseMultiple('new_form NOW', '_'), 'New/Form Now'],
    percent: [z.decodeURIComponentSafe('100% %20'), '100% %20'],
    loose: [z.jsParseToJson('{ a: \'one\', b: "two" }'), { a: 'one', b: 'two' }],
    field: [z.getField('size', { content: { form: { size: { value: 1536 } } } }, 'fileSize'), '2KB'],
    date: [
      [z.niceDate('3/15/2021'), z.niceDate('15.03.2021')],
      ['2021-03-15', false],
    ],
    day: [z.unixDateToAbrDate(1_631_000_000, true), 'Sept 7, 2021'],
    versions: [
      [z.compareVersionNumbers('1.10', '1.9'), z.compareVersionNumbers('1.2', '1.2.0')],
      [1, -1],
    ],
    query: [z.appendUrlParam('b', '3', '/x?a=1&b=2'), '/x?a=1&b=3'],
    parsed: [z.parseQueryString('a=1&b&c=x=y'), { a: '1', b: undefined, c: undefined }],
  };
  // The name is passed as the message, so a failure tells which pair differs.
  for (const [name, [result, wanted]] of Object.entries(results)) expect(result, name).toEqual(wanted);

  document.body.innerHTML = `<p id="cake" style="background-image: url(/a.png)">${z.userAvatar(ann, 40, 40)}</p>`;
  // Only the matching part of the image's URL is replaced, so the leading slash remains.
  z.swapImg('cake', 'a.png', 'b.png');
  expect(z.id('cake')?.style.backgroundImage).toBe('url("/b.png")');
  expect(getComputedStyle(document.querySelector('.userAvatarDefault') as Element).backgroundColor).toBe(
    'rgb(0, 88, 143)',
  );
});

test("the global `$` highlights words, and sends the session keys to the tenant's server only", async () => {
  const { $ } = window;
  if (!$) throw new Error('$ is missing');
  // "vantage" contains "tag" but must stay unmarked, since only whole words count. "Tag" is found
  // in spite of its capital and keeps it.
  document.body.innerHTML = '<p>A tag, a Tag and a vantage</p><a href="#">Nowhere</a>';
  expect(($('p') as JQuery & { isVis: () => boolean }).isVis()).toBe(true);
  ($('p') as JQuery & { highlight: (word: string) => void }).highlight('tag');
  expect([...document.querySelectorAll('.highlight')].map(({ textContent }) => textContent)).toEqual([
    'tag',
    'Tag',
  ]);

  const sent: Record<string, boolean> = {};
  // Nothing reaches the network, because sending does nothing.
  vi.spyOn(XMLHttpRequest.prototype, 'send').mockImplementation(() => undefined);
  const open = vi.spyOn(XMLHttpRequest.prototype, 'open');
  vi.spyOn(XMLHttpRequest.prototype, 'setRequestHeader').mockImplementation((name) => {
    // For each request, jQuery opens it before it sets the headers, so the last opened URL is the
    // one that this header belongs to.
    if (name === 'zv') sent[String(open.mock.lastCall?.[1])] = true;
  });
  // A path on the own server, then another host without and with a protocol. Only the first may
  // carry the keys.
  for (const url of ['/pulse', '//elsewhere.example/x', 'https://elsewhere.example/y']) void $.ajax({ url });
  expect(Object.keys(sent)).toEqual(['/pulse']);
  // The later tests need the real request methods again.
  vi.restoreAllMocks();

  // Without `cancelable`, `defaultPrevented` would stay false whatever the page's handler does.
  const click = new MouseEvent('click', { bubbles: true, cancelable: true });
  document.querySelector('a')?.dispatchEvent(click);
  expect(click.defaultPrevented).toBe(true);
});

test('the phone bridge keeps what a script has added to it', () => {
  expect(window.zelBridge).toMatchObject({ own: 1, transfers: [] });
});

test("without a file server, images come from the tenant's own server", () => {
  const { appSettings } = zelto();
  zelto().appSettings = {};
  expect(window.z?.imageSize('a/pic.png', 8, 8)).toBe('/a/pic_8x8.png');
  // Puts back the settings that the following tests extend.
  zelto().appSettings = appSettings;
});

test('the phone app uses the server of its tenant', () => {
  Object.assign(zelto().appSettings ?? {}, {
    full_redesign: 1,
    mobile_api_endpoint: 'https://phone.example',
  });
  // The endpoint is already set, but in a browser the page's own origin still wins.
  expect(window.z?.getMainDomain()).toBe(window.location.origin);
  window.hybridShell = {};
  expect(window.z?.getMainDomain()).toBe('https://phone.example');
  delete window.hybridShell;
  // Asking for the domain in the phone app also stores it, so it is removed from both storages for
  // the later tests.
  localStorage.removeItem('main_domain');
  sessionStorage.removeItem('main_domain');
});

test('the legacy store is notified of the result of an external sign-on', async () => {
  // The scheme used below is this package id without its dots.
  window.hybridShell = { buildInfo: { packageId: 'com.example.app', version: '1' } };
  window.handleOpenURL?.('comexampleapp://?error_msg=Not%20you');
  await vi.waitFor(() => expect(report).toHaveBeenCalledOnce());
  expect(report.mock.lastCall?.[0]).toMatchObject({
    type: 'LOGIN_ERROR',
    loggedIn: false,
    errorMsg: 'Not you',
  });

  // With both keys present, a URL without an error message counts as a successful sign-on.
  setCookie('session_key', 'a');
  setCookie('shared_key', 'b');
  // Another app's scheme must not be reported, so the success after it is the second call.
  window.handleOpenURL?.('other://?error_msg=No');
  window.handleOpenURL?.('comexampleapp://');
  await vi.waitFor(() => expect(report).toHaveBeenCalledTimes(2));
  expect(report.mock.lastCall?.[0]).toMatchObject({ type: 'LOGIN_SUCCESS', loggedIn: true });
  delete window.hybridShell;
});

test('a URL of the phone app’s scheme opens any page except the sign-out page', async () => {
  window.hybridShell = { buildInfo: { packageId: 'com.example.app', version: '1' } };
  for (const key of ['session_key', 'shared_key']) setCookie(key, 'a');
  // Accepts any path, and keeps its history in memory rather than in the page's URL.
  const router = createMemoryRouter([{ path: '*' }]);
  appRouter.current = router;
  const opened: string[] = [];
  router.subscribe(({ location }) => opened.push(location.pathname + location.search));
  // The first two both lead to the sign-out page, the second by a roundabout spelling, and must
  // not open. The third opens, but without the shared key in its query.
  for (const page of ['logout', '/.//logout', 'rooms/5?x=1&shared_key=b'])
    window.handleOpenURL?.(`comexampleapp://${page}`);
  await expect.poll(() => opened).toEqual(['/rooms/5?x=1']);
  appRouter.current = undefined;
  delete window.hybridShell;
});
