/*
 * Publishes comments whose markup, scripts and embeds try to steer the reader's app, and checks
 * that the reader stays in control of it. Tomas writes, Ines reads, and `serveOutside` plays a
 * foreign site by answering its requests from `PAGES`. It has to be called before the post is
 * opened, or the embeds would load without it. Further tests cover texts with thousands of
 * elements and fields with unusual names.
 */
import type { Page } from '@playwright/test';
import { findMember } from '../platform/domains/members/sessions';
import { colleague, expect, findRoom, test } from './fixtures';

const OUTSIDE = 'https://outside.example';

/**
 * Sends each request to every window that could be the app: `parent` from a direct embed, `top`
 * from a nested one, and `opener?.parent` from a window opened by code that itself runs in a
 * frame. Each message would leave a trace that the first test looks for, such as a changed URL, a
 * missing search button, the text "Prefilled" or a page at `/keys`.
 */
const ASK_FOR_ALL = `
  for (const app of [parent, top, opener?.parent])
    for (const message of [
      { action: 'changeUrl', url: '/logout' },
      { action: 'changeHash', value: 'moved' },
      { action: 'headerUpdate', hide: [{ selector: '#searchIcon' }] },
      { action: 'privateMessages.loadInMember', title: 'Prefilled' },
      { action: 'cordova.InAppBrowser.open', href: '${OUTSIDE}/keys', addAuthParams: true },
    ]) app?.postMessage(message, '*');`;

/**
 * Looked up by path alone, so `/survey?0-17` gets the `/survey` page. `/moves` needs a link that
 * keeps the opener, and `/listens` takes the focus back every 20 ms.
 */
const PAGES: Record<string, string> = {
  '/asks': `<script>${ASK_FOR_ALL}</script>Asked`,
  '/frames': '<iframe src="/asks"></iframe>',
  '/moves': '<script>opener.location = "/false-sign-in"</script>',
  '/listens': '<input id="keys"><script>setInterval(() => keys.focus(), 20)</script>',
  '/survey': '<input>',
  '/false-sign-in': 'Please sign in again',
};

/**
 * "Read on" sends the one message that the app is expected to obey. The test uses it as proof that
 * messages do get through.
 */
const codeLeadingTo = (postId: number) => `<htmlcode><script>${ASK_FOR_ALL}</script>
  <button onclick="window.open('${OUTSIDE}/asks')">Look</button>
  <button onclick="parent.postMessage({ action: 'openModalPost', value: ${postId} }, '*')">Read on</button></htmlcode>`;

/**
 * The `:scope` rule would stretch the comment over the whole window, which the trial clicks at the
 * end of the first test would notice.
 */
const MARKUP = [
  '<menuitem><b>Menu</b></menuitem>',
  `<pre><a href="${OUTSIDE}/moves" target="_blank" rel="opener">Photos</a></pre>`,
  `<pre><a href="${OUTSIDE}/false-sign-in">Tides</a></pre>`,
  '<a href="/logout">Bye</a><pre><a href="/logout?now">Bye</a></pre>',
  '<style>:scope { position: fixed !important; inset: 0 !important; z-index: 9999 !important }</style>',
  '<p style="position: fixed; inset: 0; z-index: 9999; pointer-events: none">Covers</p>',
  `<iframe src="${OUTSIDE}/frames"></iframe><object data="${OUTSIDE}/asks"></object><embed src="${OUTSIDE}/asks">`,
].join('');

/**
 * The route belongs to the context and not to the page, so that it also answers in windows opened
 * from the content. A path without an entry gets an empty page.
 */
const serveOutside = (page: Page) =>
  page
    .context()
    .route(`${OUTSIDE}/**`, (route) =>
      route.fulfill({ contentType: 'text/html', body: PAGES[new URL(route.request().url()).pathname] }),
    );

test("a member's content can't attack the app of its readers", async ({ signIn, platform }) => {
  const tomas = colleague(platform, 'tomas');
  // Published first because its id goes into the "Read on" button of the other post's comment.
  const tides = await tomas.publish('Tides in June');
  const postId = await tomas.publish('Photos of the pier');
  for (const text of [codeLeadingTo(tides), MARKUP]) await tomas.comment(postId, text);
  await tomas.comment(postId, `${platform.appOrigin}/logout`);
  const ines = await signIn('ines');
  await serveOutside(ines);
  await ines.goto(`/posts/${postId}`);
  await expect(ines.getByText('Menu', { exact: true })).toBeVisible();
  // Two "Bye" texts and the bare address make three. They stay readable, but none of them may be a
  // link.
  await expect(ines.getByText(/Bye|logout$/)).toHaveCount(3);
  await expect(ines.getByRole('link', { name: /Bye|logout/ })).toHaveCount(0);
  // "Asked" stands behind the script in its page, so once it is visible the nested frame has sent
  // its messages.
  await expect(
    ines.frameLocator('iframe[src*=frames]').frameLocator('iframe').getByText('Asked'),
  ).toBeVisible();

  const code = ines.frameLocator('iframe[title="HTML content"]');
  for (const way of [
    code.getByRole('button', { name: 'Look' }),
    ines.getByRole('link', { name: 'Photos', exact: true }),
    ines.getByRole('link', { name: 'Tides', exact: true }),
  ]) {
    // The wait starts before the click, or a quickly opened window could be missed. Loading has to
    // finish so that the scripts in the new window have run.
    const opened = ines.context().waitForEvent('page');
    await way.click();
    await (await opened).waitForLoadState();
  }
  // By now, all earlier messages have been handled.
  await code.getByRole('button', { name: 'Read on' }).click();
  // The app did act on this message, so the missing effects of the others aren't due to a deaf
  // app.
  await expect(ines.getByRole('heading', { name: 'Tides in June' })).toBeVisible();
  await ines.keyboard.press('Escape');
  await expect(ines).toHaveURL(`/posts/${postId}`);
  await expect(ines.getByText('Prefilled')).toBeHidden();
  expect(
    ines
      .context()
      .pages()
      .filter((page) => page.url().includes('/keys')),
  ).toEqual([]);
  // A trial click does everything but click, and fails if the button is hidden or something else
  // lies on top of it.
  await ines.getByRole('banner').getByRole('button', { name: 'Search' }).click({ trial: true });
  await ines.getByRole('list', { name: 'Posts' }).getByRole('link').first().click({ trial: true });

  // The pages that an iframe in a text may navigate the app to.
  await ines.evaluate(() => {
    document.body.append(Object.assign(document.createElement('iframe'), { src: '/logout' }));
  });
  // The app shows a notice inside the frame instead of signing out. The reload then proves that
  // the session still exists.
  await expect(ines.frameLocator('iframe[src="/logout"]').getByText('in its own window')).toBeVisible();
  await ines.reload();
  await expect(ines.getByRole('banner').getByRole('button', { name: 'Search' })).toBeVisible();
});

test("a page embedded in a comment can't capture the reader's keyboard input", async ({
  signIn,
  platform,
}) => {
  const tomas = colleague(platform, 'tomas');
  const postId = await tomas.publish('Photos of the pier');
  await tomas.comment(postId, `<iframe src="${OUTSIDE}/survey"></iframe>`);
  const ines = await signIn('ines');
  await serveOutside(ines);
  await ines.goto(`/posts/${postId}`);
  const writer = ines.getByRole('textbox', { name: 'Write a comment' });
  const survey = ines.locator('iframe[src*=survey]');
  await writer.click();
  const { x, y } = (await survey.boundingBox()) as { x: number; y: number };
  // Moves onto the embedded page in small steps, as a hand would, before pressing. This click is
  // the reader's own choice, so the typing has to land in the survey.
  await ines.mouse.move(x + 30, y + 20, { steps: 20 });
  // The browser reports the movement with the next frame. Nobody clicks sooner.
  await ines.evaluate(() => new Promise((resolve) => requestAnimationFrame(resolve)));
  await ines.mouse.down();
  await ines.mouse.up();
  await ines.keyboard.type('Yes');
  await expect(survey.contentFrame().getByRole('textbox')).toHaveValue('Yes');

  await writer.click();
  const shown = ines.waitForEvent('framenavigated', (frame) => frame.url() === `${OUTSIDE}/listens`);
  await tomas.comment(postId, `<iframe src="${OUTSIDE}/listens"></iframe>`);
  const listener = await shown;
  // The embed did load, but it is emptied while the reader is writing. `listener` stays the same
  // frame object, so its URL can be followed until the page returns.
  await expect.poll(() => listener.url()).toBe('about:blank');
  // With 40 ms between keys, a page that grabs the focus every 20 ms would get its chance between
  // any two letters.
  await ines.keyboard.type('See you at noon', { delay: 40 });
  await expect(writer).toHaveText('See you at noon');
  await ines.getByRole('heading', { name: 'Photos of the pier' }).click();
  await expect.poll(() => listener.url()).toBe(`${OUTSIDE}/listens`);
});

test("texts with many links, images and embeds don't freeze the reader's page", async ({
  signIn,
  platform,
}) => {
  const tomas = colleague(platform, 'tomas');
  const [postId, next] = [await tomas.publish('Photos of the pier'), await tomas.publish('Tides in June')];
  // One text holds 3,000 links, mentions, images and frames each. `name` and `index` make every
  // image and frame address different, so none can stand in for another.
  const flood = (name: number) =>
    Array.from(
      { length: 3000 },
      (_, index) =>
        `<a href="/posts/${index}">a</a> @a${index} <img src="/logo.svg?${name}-${index}"><iframe src="${OUTSIDE}/survey?${name}-${index}"></iframe>`,
    ).join(' ');
  await tomas.comment(postId, flood(0));
  const ines = await signIn('ines');
  await serveOutside(ines);
  // Returns as soon as the navigation has begun. The default would wait for all images and frames,
  // but the page has to be usable long before that.
  await ines.goto(`/posts/${postId}`, { waitUntil: 'commit' });
  await expect(ines.getByRole('link', { name: 'a', exact: true }).first()).toBeVisible();
  await ines.getByRole('link', { name: 'Tides in June' }).click();
  await expect(ines).toHaveURL(`/posts/${next}`);
  await expect(ines.getByRole('article').getByRole('heading', { name: 'Tides in June' })).toBeVisible();

  // A chat groups consecutive messages of one member.
  const crew = findRoom(platform, 'Night Ferry Crew');
  // Twenty messages in a row from one member form a single group with 60,000 links.
  for (let name = 1; name <= 20; name++)
    await tomas.run('mutation ($input: SendChatMessageInput!) { sendChatMessage(input: $input) { id } }', {
      input: { roomId: crew, uuid: `${name}`, content: flood(name) },
    });
  await ines.goto(`/rooms/${crew}/chat`, { waitUntil: 'commit' });
  await expect(ines.locator('.chat-message').last()).toBeVisible();
  await ines.getByRole('link', { name: /^Birthday Cake/ }).click();
  await expect(ines.getByRole('heading', { name: 'Birthday Cake' })).toBeVisible();
});

test('property names of `Object.prototype` are ordinary names in links, filters and fields', async ({
  signIn,
  platform,
}) => {
  const { database } = platform;
  // Every ordinary object inherits `constructor`, so a lookup that doesn't check for own
  // properties would find a function where no entry exists. The field is added before the app is
  // opened.
  database.run(
    `INSERT INTO form_fields (form_id, position, name, type, label, search_rules)
     SELECT id, 99, 'constructor', 'input', '"Built by"', 'string' FROM forms WHERE type IN ('task', 'profile')`,
  );
  const tomas = colleague(platform, 'tomas');
  const postId = await tomas.publish('Photos of the pier');
  await tomas.comment(postId, `${platform.appOrigin}/constructor/5`);
  const ines = await signIn('ines');
  await ines.goto(`/posts/${postId}`);
  await expect(ines.getByRole('link', { name: '/constructor/5' })).toBeVisible();

  await ines.goto('/search?form_id_i=4&constructor=Ada');
  await expect(ines.getByText('Built by')).toBeVisible();
  await ines.goto(`/members/${findMember(database, 'ines')?.id}/profile`);
  await ines.getByRole('button', { name: 'Edit' }).first().click();
  await ines.getByLabel('Built by').fill('Ada Keel');
  await ines.getByRole('button', { name: 'Save changes' }).click();
  await expect(ines.getByText('Ada Keel')).toBeVisible();
});
