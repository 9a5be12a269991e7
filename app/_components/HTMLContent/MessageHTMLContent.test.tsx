/*
 * Renders stored texts in a real browser and checks what a reader gets: words, links, mentions,
 * images and embedded pages. Each test signs in first, because mentions and link titles are only
 * looked up for a signed-in member, and passes the resulting `wrapper` to `render`.
 */
import { test } from 'app/testing/organisation';
import { storedTexts } from 'app/testing/storedTexts';
import { expect } from 'vitest';
import { render } from 'vitest-browser-react';
import { MessageHTMLContent } from '.';

/**
 * Only id 42 has a file. The image test also asks for id 4, the start of 42, so matching by prefix
 * would fail.
 */
const FILES = [{ id: 42, url: '/files/pier.png' }];

/**
 * The expected text is compared exactly, so a lost or an added space fails. In the last case
 * "done.So" has the shape of a host name, but its words must come through unchanged.
 */
const cases: [name: string, html: string, text: string][] = [
  [
    'words beside a link',
    '<p>See www.example.com/x, then (https://example.com/y) go</p>',
    'See www.example.com/x, then (https://example.com/y) go',
  ],
  ['the space between two words', '<p><b>a</b> <i>b</i>&nbsp;<u>c</u></p>', 'a b\u00a0c'],
  ['the space alone in a word', '<p>a<b> </b>b</p>', 'a b'],
  ['no space that separates nothing', '<ul>\n<li>a</li>\n<li> </li></ul>\n<p>&nbsp;</p>', 'a'],
  ['sentences without a space', '<p>It is done.So we go</p>', 'It is done.So we go'],
];

test('a text keeps its words and the spaces between them', async ({ organisation }) => {
  const { wrapper } = await organisation.signIn('ines');
  for (const [name, html, text] of cases) {
    const { container, unmount } = await render(<MessageHTMLContent textContent={html} />, { wrapper });
    // The name is the failure message, which tells the cases of the loop apart.
    expect(container.querySelector('.fr-view')?.textContent, name).toBe(text);
    await unmount();
  }
});

test('a text designed to freeze its readers still renders quickly', async ({ organisation }) => {
  const { wrapper } = await organisation.signIn('ines');
  // One text is a single very long run of dots, the other has thousands of elements to parse.
  for (const text of ['.'.repeat(200_000), '<marquee>a</marquee>'.repeat(2000)]) {
    const start = performance.now();
    const { container, unmount } = await render(<MessageHTMLContent textContent={text} />, { wrapper });
    // Reading `scrollHeight` forces a layout, so the time measured below includes it.
    expect(container.scrollHeight).toBeGreaterThan(0);
    // The limit applies to each text separately. The message is cut to 20 characters to keep the
    // long text out of the report.
    expect(performance.now() - start, text.slice(0, 20)).toBeLessThan(8000);
    await unmount();
  }
});

test('links keep their URL and style', async ({ organisation }) => {
  const { wrapper } = await organisation.signIn('ines');
  const host = new URL(organisation.organisationUrl).host;
  const screen = await render(
    <MessageHTMLContent
      keepLinkStyle
      textContent={`<style>.call{opacity:0.5}</style>
        <p><a class="call" href="https://${host}/search?q=tide#top">Search</a>
        <a style="opacity:0.5" href="mailto:a@b.example">Mail</a>
        <a href="https://${host}">Home</a> http://${host}/posts/1-first https://youtu.be/abc?t=4</p>
        <pre>https://youtu.be/other <a href="/x">plain</a></pre>`}
    />,
    { wrapper },
  );
  // Reads the attribute as written; the `href` property would resolve it to a full URL.
  const address = (name: string) => screen.getByRole('link', { name }).element().getAttribute('href');
  expect(address('Search')).toBe('/search?q=tide#top');
  expect(address('Mail')).toBe('mailto:a@b.example');
  // This URL has no path, so `classifyLink` returns null and the link keeps its full address
  // instead of becoming a route.
  expect(address('Home')).toBe(`https://${host}`);
  // "Search" gets its opacity from a class in the text's own style element, "Mail" from an inline
  // style, so both ways are covered.
  for (const name of ['Search', 'Mail'])
    expect(getComputedStyle(screen.getByRole('link', { name }).element()).opacity).toBe('0.5');
  await expect.element(screen.getByRole('link', { name: /^(?!.*\/posts).*\w/ }).first()).toBeVisible();
  // Just the video link in the paragraph becomes a player, without its "t" parameter. The one
  // inside `pre` stays text.
  expect(Array.from(screen.container.querySelectorAll('iframe'), ({ src }) => new URL(src).pathname)).toEqual(
    ['/embed/abc'],
  );
});

test('a mentioned member is a button that opens the profile, and any other word with "@" is plain text', async ({
  organisation,
}) => {
  const { wrapper } = await organisation.signIn('ines');
  const screen = await render(
    <MessageHTMLContent textContent={`${storedTexts['a mention']}<p>@nobody at 5 @ the pier</p>`} />,
    { wrapper },
  );
  await expect.element(screen.getByRole('button', { name: '@tomas' })).toBeVisible();
  await expect.element(screen.getByRole('button', { name: '@greta' })).toBeVisible();
  expect(screen.getByRole('button').elements()).toHaveLength(2);
  expect(screen.container.textContent).toContain('@nobody at 5 @ the pier');
});

test('inline images appear, even if their files load after the text', async ({ organisation }) => {
  const { wrapper } = await organisation.signIn('ines');
  const text = '<p><img src="INLINE_IMAGE:42" alt="Pier"><img src="INLINE_IMAGE:4" alt="Lost"></p>';
  const screen = await render(<MessageHTMLContent textContent={text} />, { wrapper });
  // The first render had no attachments, so this one must replace a source that is already on the
  // page.
  await screen.rerender(<MessageHTMLContent textContent={text} inlineAttachments={FILES} />);
  const source = (name: string) => screen.getByRole('img', { name }).element().getAttribute('src');
  expect(source('Pier')).toBe('/files/pier.png');
  // An image without a matching file keeps its placeholder.
  expect(source('Lost')).toBe('INLINE_IMAGE:4');
});

test('a text that is a complete page renders in an iframe without access to the app', async ({
  organisation,
}) => {
  const { wrapper } = await organisation.signIn('ines');
  // Both attempts to reach the app throw in an isolated frame, which leaves `reached` at
  // "nothing". Each has its own `catch`, so the script still gets to send its message.
  const page = `<htmlcode><script>let reached = 'nothing';
    try { reached = parent.document.title; } catch {}
    try { reached = localStorage.length; } catch {}
    document.write('');
    document.currentScript.after(reached);
    parent.postMessage({ told: reached }, '*');</script><div style="height: 70px; width: 100%"></div></htmlcode>`;
  // Listens before the render, so the message can't be missed. Messages without `told`, such as
  // the size report, are ignored.
  const told = new Promise((resolve) => {
    window.addEventListener('message', ({ data }) => data?.told && resolve(data.told));
  });
  const { container } = await render(<MessageHTMLContent textContent={page} />, { wrapper });
  expect(await told).toBe('nothing');
  // The height follows from a size that the page reports by message after rendering, so it is
  // polled. The page's div is 70px high.
  await expect.poll(() => container.firstElementChild?.clientHeight).toBeGreaterThan(69);
});
