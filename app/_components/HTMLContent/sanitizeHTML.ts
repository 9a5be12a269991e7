import { bareRecord } from 'app/_helpers/bareRecord';
import { parseUrl } from 'app/_helpers/parseUrl';
import { toAppPath } from 'app/_helpers/toAppPath';
import createSanitizer, { type Config } from 'dompurify';
import { signsOut } from './Link/signsOut';
import { limitElements } from './limitElements';
import { limitLayout, limitMarks, limitStyle, SURPLUS_MARKS } from './limitLayout';
import { scopeStyles } from './scopeStyles';

/** Allows what rich texts need beyond the sanitizer's defaults, and forbids some of what the defaults allow. */
export const RULES = {
  // Otherwise, style elements at the start of a text would be lost.
  FORCE_BODY: true,
  ADD_TAGS: ['iframe', 'embed', 'object', 'param'],
  ADD_ATTR: ['target', 'data', 'allow', 'allowfullscreen', 'frameborder', 'scrolling', 'sandbox'],
  // The fields of a form are kept, but can't submit anything without it. React throws on a "menuitem" with content.
  FORBID_TAGS: ['form', 'menuitem'],
  FORBID_ATTR: ['popover', 'popovertarget', 'popovertargetaction', 'command', 'commandfor'],
  // For phone numbers, calendars and other apps. Script URLs are removed all the same.
  ALLOW_UNKNOWN_PROTOCOLS: true,
} satisfies Config;

/** Rules for reading only, so that editing a text doesn't change it. SVG effects can take minutes to paint. */
const DISPLAY_RULES = {
  ...RULES,
  FORBID_TAGS: [...RULES.FORBID_TAGS, 'filter', 'mask', 'clippath', 'pattern', 'marker'],
  RETURN_DOM: true as const,
};

export type Sanitizer = ReturnType<typeof createSanitizer>;

let sanitizer: Sanitizer | undefined;

/**
 * Sanitizes a text by another person, so that nothing in it can run a script, submit a form or pass for one of the
 * app's own elements. Keeps formatting, images, media and embedded pages of other sites.
 */
export function sanitizeHTML(html: string): string {
  sanitizer ??= makeSanitizer((instance) => {
    instance.addHook('uponSanitizeElement', dropSurplus);
    instance.addHook('afterSanitizeAttributes', tameLink);
    instance.addHook('afterSanitizeAttributes', limitStyle);
  });
  weight = 0;
  if (!html.includes('<') && !SURPLUS_MARKS.test(html)) return html;
  const body = sanitizer.sanitize(limitElements(html), DISPLAY_RULES);
  if (!body) return '';
  limitLayout(body);
  limitMarks(body);
  return body.innerHTML;
}

/**
 * The maximum weight of all media in a text. Thousands of images or iframes would freeze the page for minutes, and
 * ordinary texts have far fewer.
 */
const MAX_WEIGHT = 300;
const WEIGHTS = bareRecord({
  img: 1,
  image: 1,
  details: 1,
  marquee: 10,
  audio: 10,
  video: 10,
  iframe: 10,
  embed: 10,
  object: 10,
});
let weight = 0;

function dropSurplus(node: Node) {
  const added = WEIGHTS[node.nodeName.toLowerCase()] ?? 0;
  weight += added;
  if (node instanceof Element && added > 0 && weight > MAX_WEIGHT) node.remove();
}

/**
 * Creates a separate sanitizer, which hooks and settings of other scripts don't affect. `prepare` adds hooks that run
 * before the rules remove anything.
 */
export function makeSanitizer(prepare?: (instance: Sanitizer) => void): Sanitizer {
  const instance = createSanitizer(window);
  prepare?.(instance);
  instance.addHook('uponSanitizeElement', (node) => {
    if (node instanceof Element && isBlockedIframe(node)) node.remove();
  });
  instance.addHook('uponSanitizeAttribute', (_element, attribute) => {
    if (attribute.attrName === 'allow') attribute.attrValue = readPermissions(attribute.attrValue).join(';');
    if (isUnwantedAttribute(attribute.attrName, attribute.attrValue)) attribute.keepAttr = false;
  });
  instance.addHook('afterSanitizeAttributes', (element) => {
    for (const name of ['id', 'name']) hideFromCode(element.getAttribute(name));
    if (element.matches('style')) element.textContent = scopeStyles(element.textContent);
    if (element.matches('button, input:is([type=submit], [type=image], [type=reset])'))
      element.setAttribute('type', 'button');
    if (element.matches('iframe') && isOwnPage(element.getAttribute('src')))
      element.setAttribute('sandbox', 'allow-scripts allow-popups allow-presentation');
  });
  return instance;
}

/**
 * Defines an empty global variable for an element's id or name. Otherwise the browser would expose the element under
 * that name, and code could mistake it for its own: with an element named `hybridShell`, the app would believe that
 * it runs on a phone. Existing variables stay as they are.
 */
function hideFromCode(name: string | null) {
  if (name && !(name in window))
    Reflect.defineProperty(window, name, { value: undefined, configurable: true, writable: true });
}

/**
 * Opens links to other sites in a new tab, since they would otherwise replace the app. Removes the URL of links that
 * would sign the reader out.
 */
function tameLink(element: Element) {
  const target = element.getAttribute('href') ?? element.getAttribute('xlink:href');
  if (!target) return;
  if (signsOut(target)) for (const name of ['href', 'xlink:href']) element.removeAttribute(name);
  else if (!toAppPath(target)) element.setAttribute('target', '_blank');
}

/**
 * Embedded pages get only these permissions, and none of the others that the reader has given to the app, such as the
 * camera.
 */
const readPermissions = (allow: string) => allow.match(/\b(autoplay|fullscreen)\b/g) ?? [];

// Ids of the page's own elements, which code looks up by id, and the name of the iframe that receives a member's
// single sign-on.
const TAKEN_IDS = new Set(['app', 'modals', 'autosuggest', 'taluvren-link-frame']);

export function isUnwantedAttribute(name: string, value: string) {
  if (name === 'id' || name === 'name') return TAKEN_IDS.has(value);
  // With the name of another window as its target, a link could navigate a window or iframe that the app has opened.
  if (name === 'target') return value.toLowerCase() !== '_blank';
  // With an opener, the opened page could navigate the app's tab.
  if (name === 'rel') return /\bopener\b/i.test(value);
  if (name === 'allow') return readPermissions(value).join(';') !== value;
  return /(src|href)$/.test(name) && /^\s*data:(?!image\/)/i.test(value);
}

const URL_ATTRIBUTES = bareRecord({ iframe: 'src', embed: 'src', object: 'data' });

export function isBlockedIframe(element: Element) {
  const attribute = URL_ATTRIBUTES[element.localName];
  if (!attribute) return false;
  const url = toAbsoluteUrl(element.getAttribute(attribute));
  return !url || (element.localName !== 'iframe' && isOwnPage(url.href));
}

/**
 * Whether the URL is a page of the app, which could act on the reader's behalf if it was embedded. The player of
 * shared videos is harmless.
 */
function isOwnPage(source: string | null) {
  const url = toAbsoluteUrl(source);
  return url?.host === window.location.host && url.pathname !== '/views';
}

function toAbsoluteUrl(source: string | null) {
  const url = source ? parseUrl(source) : null;
  return url && /^https?:$/.test(url.protocol) ? url : null;
}
