import { translator } from 'app/_helpers/phrase';
import { zelto } from 'app/_helpers/zelto';
import { test } from 'app/testing/organisation';
import { beforeAll, expect, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { notificationTexts } from './notificationTexts';
import { richTexts } from './richText';

beforeAll(() => {
  zelto().appSettings = { main_domain_name: 'acme.com', cdn_url: 'https://files.com' };
  translator.current = (id, values) => `${id}(${values?.name ?? ''})`;
});

/** The markup without its click handlers and link attributes. */
const shape = (markup: unknown) => String(markup).replace(/ (onclick|target|rel)="[^"]*"/g, '');

const outside = (address: string, text: string) =>
  `<a href="${address}" class="offsite">${text}<span class="offsiteLink"></span></a>`;
const ann = '<a href="/profiles?alias=ann" class="at appLink">@ann</a>';

test.each([
  [
    'a URL without a scheme is linked',
    'Visit example.com today',
    `<p>Visit ${outside('http://example.com', 'example.com')} today</p>`,
  ],
  ['a .io domain without a scheme is not linked', 'example.io', '<p>example.io</p>'],
  ['a .space domain is never linked', 'https://example.space', '<p>https://example.space</p>'],
  [
    'the URL of a post is linked with the title of the post',
    'https://acme.com/rooms/1/posts/5-our-plan',
    '<p><a href="/rooms/1/posts/5-our-plan" class="richPostLink appLink">our plan</a></p>',
  ],
  [
    'lists, line breaks and paragraphs become elements',
    'One\ntwo\n* a\n* b\n\nend',
    '<p>One<br>two</p><ul><li>a</li><li>b</li></ul><p>end</p>',
  ],
  [
    'mentions are linked, an email address is not',
    '@ann (@ann) bob@ann.com',
    `<p>${ann} (${ann}) bob@ann.com</p>`,
  ],
  [
    'the URL of a video becomes an embedded player',
    'https://dai.ly/x8a',
    '<p><iframe width="100%" height="325" frameborder="0" allowfullscreen="" src="https://www.dailymotion.com/embed/video/x8a"></iframe></p>',
  ],
  [
    'code is escaped and not formatted',
    '<code> <b>@ann</b>\n\n* x </code>',
    '<p><code>&lt;b&gt;@ann&lt;/b&gt;\n\n* x</code></p>',
  ],
  [
    'event handlers and javascript: links are removed',
    '<img src=x onerror=alert(1)><a href="javascript:alert(1)">x</a>',
    '<p><img src="x"><a>x</a></p>',
  ],
  [
    'a URL with a quotation mark can’t add attributes',
    'http://a.com/"onclick=alert(1)',
    `<p>${outside('http://a.com/&quot;onclick=alert(1)', 'a.com/"onclick=alert(1)')}</p>`,
  ],
])('richText converts text to HTML for legacy code: %s', (_, text, wanted) => {
  expect(shape(richTexts.richText(text)).replaceAll('&#60;', '&lt;').replaceAll('&#62;', '&gt;')).toBe(
    wanted,
  );
});

test('external scripts get the images and links of a text, and the server adds missing ones', async () => {
  const record = (fields: Record<string, unknown>) => ({ get: (field: string) => fields[field] });
  const atoms = [{ atom_id: 7, content: { image_url: 'a/b.png' } }];
  Object.assign(zelto(), {
    postView: { model: record({ atoms }) },
    loops: { get: (id: string) => (id === '5' ? record({ name: 'News' }) : undefined) },
    profiles: { get: () => undefined },
  });
  vi.spyOn(window, 'fetch').mockResolvedValueOnce(Response.json({ display_user_name: 'Ann Lee' }));
  const links = () => {
    const page = document.createElement('div');
    const addresses = 'https://acme.com/loops/5/posts https://acme.com/members/9/profiles';
    page.innerHTML = String(richTexts.richText(`INLINE_IMAGE:7 ${addresses}`));
    return [...page.querySelectorAll('a')].map(({ textContent }) => textContent);
  };
  expect(links()).toEqual(['files.com/a/b.png', 'News', 'acme.com/members/9/profiles']);
  await vi.waitFor(() => expect(links()[2]).toBe('Ann Lee'));
  expect(window.fetch).toHaveBeenCalledOnce();
});

test("a post's notification reason can't run code from a member's name", () => {
  const rows = notificationTexts.postNotifications({
    status: 'archived',
    notifications: [
      { type: 'like', status: 'archived' },
      { type: 'following_user', from_user_id: '7);alert(1', from_user_name: '<b>Ann', comment_id: 3 },
    ],
  });
  const page = document.createElement('div');
  page.innerHTML = rows;
  const texts = [...page.querySelectorAll('.postNotifyWhy')].map(({ textContent }) => textContent);
  expect(texts).toEqual(['reason_user_subscribe(<b>Ann).', 'reason_archived_post().']);
  expect(page.querySelector('[data-how]')?.getAttribute('data-how')).toBe(
    'zelto.profiles.memberSubscribe(NaN,0)',
  );
  expect(page.querySelectorAll('.postNotifyDown')).toHaveLength(1);
});

test('legacy formatting characters work in text that the app renders', async ({ organisation }) => {
  const { wrapper } = await organisation.signIn('ines');
  const text = 'Now *in bold*. see #news, #ff0000 and #2021\n* first\n* second';
  const page = await render(richTexts.linkParserJSX([text, <hr key="line" />]), { wrapper });
  await expect.element(page.getByRole('strong')).toHaveTextContent('in bold');
  await expect.element(page.getByText('See')).toBeVisible();
  expect(page.getByRole('listitem').elements()).toHaveLength(2);
  expect(
    page
      .getByRole('link')
      .elements()
      .map(({ textContent }) => textContent),
  ).toEqual(['#news']);
});
