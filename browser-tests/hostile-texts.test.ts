import { colleague, expect, test } from './fixtures';

const OUTSIDE = 'https://outside.example';

const ASK_FOR_ALL = `
  for (const app of [parent, top, opener?.parent])
    for (const message of [
      { action: 'changeUrl', url: '/logout' },
      { action: 'changeHash', value: 'moved' },
      { action: 'headerUpdate', hide: [{ selector: '#searchIcon' }] },
      { action: 'privateMessages.loadInMember', title: 'Prefilled' },
    ]) app?.postMessage(message, '*');`;

const PAGES: Record<string, string> = {
  '/asks': `<script>${ASK_FOR_ALL}</script>Asked`,
  '/frames': '<iframe src="/asks"></iframe>',
  '/moves': '<script>opener.location = "/false-sign-in"</script>',
  '/false-sign-in': 'Please sign in again',
};

const codeLeadingTo = (postId: number) => `<htmlcode><script>${ASK_FOR_ALL}</script>
  <button onclick="window.open('${OUTSIDE}/asks')">Look</button>
  <button onclick="parent.postMessage({ action: 'openModalPost', value: ${postId} }, '*')">Read on</button></htmlcode>`;

const MARKUP = [
  '<menuitem><b>Menu</b></menuitem>',
  `<pre><a href="${OUTSIDE}/moves" target="_blank" rel="opener">Photos</a></pre>`,
  `<pre><a href="${OUTSIDE}/false-sign-in">Tides</a></pre>`,
  '<style>:scope { position: fixed !important; inset: 0 !important; z-index: 9999 !important }</style>',
  '<p style="position: fixed; inset: 0; z-index: 9999; pointer-events: none">Covers</p>',
  `<iframe src="${OUTSIDE}/frames"></iframe><object data="${OUTSIDE}/asks"></object><embed src="${OUTSIDE}/asks">`,
].join('');

test('what a member writes leaves the app of its readers alone', async ({ signIn, platform }) => {
  const tomas = colleague(platform, 'tomas');
  const tides = await tomas.publish('Tides in June');
  const postId = await tomas.publish('Photos of the pier');
  for (const text of [codeLeadingTo(tides), MARKUP]) await tomas.comment(postId, text);
  const ines = await signIn('ines');
  await ines
    .context()
    .route(`${OUTSIDE}/**`, (route) =>
      route.fulfill({ contentType: 'text/html', body: PAGES[new URL(route.request().url()).pathname] }),
    );
  await ines.goto(`/posts/${postId}`);
  await expect(ines.getByText('Menu', { exact: true })).toBeVisible();
  await expect(
    ines.frameLocator('iframe[src*=frames]').frameLocator('iframe').getByText('Asked'),
  ).toBeVisible();

  const code = ines.frameLocator('iframe[title="HTML content"]');
  for (const way of [
    code.getByRole('button', { name: 'Look' }),
    ines.getByRole('link', { name: 'Photos', exact: true }),
    ines.getByRole('link', { name: 'Tides', exact: true }),
  ]) {
    const opened = ines.context().waitForEvent('page');
    await way.click();
    await (await opened).waitForLoadState();
  }
  // Whatever was asked before has been heard by now.
  await code.getByRole('button', { name: 'Read on' }).click();
  await expect(ines.getByRole('heading', { name: 'Tides in June' })).toBeVisible();
  await ines.keyboard.press('Escape');
  await expect(ines).toHaveURL(`/posts/${postId}`);
  await expect(ines.getByText('Prefilled')).toBeHidden();
  await ines.getByRole('banner').getByRole('button', { name: 'Search' }).click({ trial: true });
  await ines.getByRole('list', { name: 'Posts' }).getByRole('link').first().click({ trial: true });

  // Where a page that a text shows in a frame may lead on to.
  await ines.evaluate(() => {
    document.body.append(Object.assign(document.createElement('iframe'), { src: '/logout' }));
  });
  await expect(ines.frameLocator('iframe[src="/logout"]').getByText('sign out in a window')).toBeVisible();
  await ines.reload();
  await expect(ines.getByRole('banner').getByRole('button', { name: 'Search' })).toBeVisible();
});
