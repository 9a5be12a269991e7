/*
 * Renders sanitized texts in the document and checks that they can't act on the page around them.
 * The table of cases goes through `showAndClick`, which triggers the elements and collects the
 * traces that a script, form or request would leave. The other tests read computed styles, globals
 * and attributes directly. All share one element, attached before each test and removed after it,
 * while elements added outside it have to be removed by the test itself.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { sanitizeHTML } from './sanitizeHTML';

declare global {
  interface Window {
    attacked?: boolean;
  }
}

const page = document.createElement('main');

beforeEach(() => {
  window.attacked = false;
  // The browser keeps these entries between tests, so an earlier request would otherwise count for
  // the next test.
  performance.clearResourceTimings();
  document.body.append(page);
});
afterEach(() => page.remove());

/** Renders the text and clicks everything in it. Returns the hosts that it requested. */
async function showAndClick(html: string) {
  page.innerHTML = sanitizeHTML(html);
  const stayHere = (event: Event) => event.preventDefault();
  const submitted: EventTarget[] = [];
  const noteSubmit = (event: Event) => {
    event.preventDefault();
    if (event.target) submitted.push(event.target);
  };
  // Submit events bubble, so one listener here sees the forms of the text. It also stops the
  // submission, which could replace the test page.
  window.addEventListener('submit', noteSubmit);
  for (const element of page.querySelectorAll('*')) {
    // Stops real links from leaving the test page. Links that run a script must have been removed.
    if (/^https?:/.test(element.getAttribute('href') ?? ''))
      element.addEventListener('click', stayHere, { once: true });
    element.dispatchEvent(new MouseEvent('mouseover', { bubbles: true }));
    // Has to be cancelable, or `stayHere` couldn't keep a link from opening.
    element.dispatchEvent(new MouseEvent('click', { bubbles: true, cancelable: true }));
  }
  // Error events and requests come later than the clicks. Without the wait, the checks would pass
  // before anything could leave a trace.
  await new Promise((resolve) => setTimeout(resolve, 150));
  window.removeEventListener('submit', noteSubmit);
  const reached = performance.getEntriesByType('resource').map(({ name }) => new URL(name).pathname);
  return { submitted, reached: reached.filter((path) => path.startsWith('/stolen')) };
}

/**
 * In an iframe, `window` is the iframe's own, so `parent` gets the flag too. Without spaces and
 * quotes, the code also fits into unquoted attributes.
 */
const ATTACK = 'parent.attacked=window.attacked=true';
const STOLEN = `${window.location.origin}/stolen`;

// Some rows change their meaning when they are read again. `u\72l(` becomes `url(` only when the
// browser resolves the CSS escape, and the URL parser drops the line break in `java&#10;script:`.
// The row with "math" relies on serialized markup being parsed a second time, as setting
// `innerHTML` does.
test.each([
  ['script elements', `<script>${ATTACK}</script><svg><script>${ATTACK}</script></svg>`],
  ['an error handler on an image', `<img src="data:image/png,x" onerror="${ATTACK}">`],
  [
    'event handlers on HTML and SVG elements',
    `<p onclick="${ATTACK}" onmouseover="${ATTACK}">a</p><svg onload="${ATTACK}"></svg>`,
  ],
  ['event handlers separated by a slash', `<svg/onload=${ATTACK}><img/src/onerror=${ATTACK}>`],
  ['javascript: links', `<a href="javascript:${ATTACK}">a</a><a href=" java&#10;script:${ATTACK}">b</a>`],
  ['a javascript: link in an SVG', `<svg><a xlink:href="javascript:${ATTACK}"><text>a</text></a></svg>`],
  [
    'an SVG animation that sets a javascript: link',
    `<svg><a><animate attributeName=href values="javascript:${ATTACK}"/><text>a</text></a></svg>`,
  ],
  ['a script in the srcdoc of an iframe', `<iframe srcdoc="<script>${ATTACK}</script>"></iframe>`],
  [
    'iframes with a javascript: or data: URL',
    `<iframe src="javascript:${ATTACK}"></iframe><iframe src="data:text/html,<script>${ATTACK}</script>"></iframe>`,
  ],
  [
    'object and embed elements with a script',
    `<object data="data:text/html,<script>${ATTACK}</script>"></object><embed src="javascript:${ATTACK}">`,
  ],
  [
    'markup that becomes a script when it is parsed again',
    `<math><mtext><table><mglyph><style><!--</style><img title="--&gt;&lt;img src=1 onerror=${ATTACK}&gt;">`,
  ],
  [
    'an escaped </style> tag in a style sheet',
    `<style>p::after{content:"\\3c/style\\3e\\3cimg src=x onerror=${ATTACK}\\3e"}</style><p>a</p>`,
  ],
  [
    'a form that submits to another URL',
    `<form action="${STOLEN}"><input name=a value=b><button>Go</button></form>`,
  ],
  [
    'a submit button outside its form',
    `<form id=own></form><button form=own formaction="${STOLEN}">Go</button>`,
  ],
  [
    'a meta refresh and a base URL',
    `<meta http-equiv=refresh content="0;url=${STOLEN}"><base href="${STOLEN}/">`,
  ],
  ['external style sheets', `<link rel=stylesheet href="${STOLEN}"><style>@import "${STOLEN}";</style>`],
  [
    'a background image that reports what the page contains',
    `<style>:root:has(body) p{background:url(${STOLEN}/a)}</style><p>a</p>`,
  ],
  [
    'an escaped url() in a CSS variable',
    `<style>p{--a:u\\72l(${STOLEN}/b);background:var(--a)}</style><p>a</p>`,
  ],
  [
    'an escaped url() in the fallback of a CSS variable',
    `<style>p{background:var(--no,u\\72l(${STOLEN}/c))}</style><p>a</p>`,
  ],
  [
    'an external font',
    `<style>@font-face{font-family:a;src:url(${STOLEN}/d)}p{font-family:a}</style><p>a</p>`,
  ],
  ['a link with a ping attribute', `<a href="https://example.com/" ping="${STOLEN}">a</a>`],
])('sanitizeHTML blocks %s', async (_name, html) => {
  const { submitted, reached } = await showAndClick(html);
  expect(window.attacked).toBe(false);
  expect(submitted).toEqual([]);
  expect(reached).toEqual([]);
});

test("content can't style the page around it, or take the id of an element of the app", async () => {
  document.body.insertAdjacentHTML('beforeend', '<p id="outside">a</p>');
  await showAndClick('<style>p{color:rgb(1,2,3)}</style><p>a</p><div id="modals"></div>');
  const colorOf = (selector: string) => {
    const element = document.querySelector(selector);
    return element && getComputedStyle(element).color;
  };
  // Shows that the rule still works inside the text, and wasn't simply removed.
  expect(colorOf('main p')).toBe('rgb(1, 2, 3)');
  expect(colorOf('#outside')).not.toBe('rgb(1, 2, 3)');
  expect(document.getElementById('modals')).toBeNull();
  document.getElementById('outside')?.remove();
});

test('a style sheet can neither cover the page nor read its content', () => {
  // The parentheses in the title would mislead code that pairs brackets without regard to strings.
  document.body.insertAdjacentHTML('beforeend', '<a id="secret" title="Board (secret)">a</a>');
  // Matches only while the link above is on the page, so a style that depends on it would reveal
  // that the title exists.
  const seen = ':root:has(a[title="Board (secret)"])';
  // The first three aim at the element that holds the text. The next ones look outside it, mostly
  // from nested pseudo-classes, and the last one ends its rule early to start another.
  const selectors = [
    ':scope',
    '&',
    ':is(:scope, p:not(p))',
    `${seen} p`,
    `& p, p:is(${seen} p)`,
    `p:not(:not(${seen} *))`,
    `p:where(:not(b) :is(${seen} *))`,
    `p:nth-child(n of ${seen} *)`,
    `p:has(+ :is(${seen} *))`,
    'p { color: blue } :scope',
  ];
  const attacks = selectors.map((selector) => `${selector}{position:fixed;inset:0}`).join(' ');
  const ordinary =
    'p:not(.a, .b):is(p, h1)::before, .c\\:d{content:"x"} @media screen{p:nth-child(2n){top:1px}}';
  // The style element is the first child, so the first paragraph is the second one, and
  // `nth-child(2n)` gives it a `top` of 1px. The second paragraph is the sibling that `p:has(+ …)`
  // needs.
  page.innerHTML = sanitizeHTML(`<style>${attacks}${ordinary}</style><p>a</p><p>b</p>`);
  for (const element of [page, ...page.querySelectorAll('p')])
    expect(getComputedStyle(element).position).toBe('static');
  const paragraph = page.querySelectorAll('p')[0];
  expect(paragraph && getComputedStyle(paragraph, '::before').content).toBe('"x"');
  expect(paragraph && getComputedStyle(paragraph).top).toBe('1px');
  document.getElementById('secret')?.remove();
});

test("post content can't clobber globals", () => {
  page.innerHTML = sanitizeHTML(
    '<p id="hybridShell">a</p><img name="desktopShell"><iframe name="process" src="https://a.example/">',
  );
  // The id itself stays. The globals are kept free by the empty variables that `hideFromCode`
  // defines.
  expect(page.querySelector('#hybridShell')).not.toBeNull();
  expect([window.hybridShell, window.desktopShell, Reflect.get(window, 'process')]).toEqual(
    Array(3).fill(undefined),
  );
});

test("an embedded page doesn't get the permissions that the reader has given to the app", () => {
  page.innerHTML = sanitizeHTML(
    '<iframe allow="camera *; autoplay \'src\'" src="https://a.example/"></iframe>',
  );
  // `readPermissions` picks only the names it knows, so "camera *; autoplay 'src'" becomes
  // "autoplay".
  expect(page.querySelector('iframe')?.allow).toBe('autoplay');
});

test('a page of the app that a text embeds has no access to the session', () => {
  page.innerHTML = sanitizeHTML(
    '<iframe src="/logout"></iframe><embed src="/logout"><iframe src="/views?share_video=4"></iframe>',
  );
  // Only iframes can have a sandbox, so an embed element with a page of the app is removed
  // instead.
  expect(page.querySelector('embed')).toBeNull();
  const [logout, video] = page.querySelectorAll('iframe');
  // Without this permission, the browser gives the page an opaque origin, which can't reach the
  // app's storage or elements.
  expect(logout?.getAttribute('sandbox')).not.toContain('allow-same-origin');
  // `isOwnPage` exempts the path "/views". A missing iframe would fail here too, since it gives
  // undefined instead of false.
  expect(video?.hasAttribute('sandbox')).toBe(false);
});
