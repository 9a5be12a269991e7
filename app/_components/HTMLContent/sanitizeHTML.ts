import { bareRecord } from 'app/_helpers/bareRecord';
import { parseAddress } from 'app/_helpers/parseAddress';
import { toAppPath } from 'app/_helpers/toAppPath';
import createSanitizer, { type Config } from 'dompurify';
import { signsOut } from './Link/signsOut';
import { scopeStyles } from './scopeStyles';

/** What a text may hold beyond ordinary markup, and what ordinary markup it may not. */
export const RULES = {
  // Else style elements that open a text are lost.
  FORCE_BODY: true,
  ADD_TAGS: ['iframe', 'embed', 'object', 'param'],
  ADD_ATTR: ['target', 'data', 'allow', 'allowfullscreen', 'frameborder', 'scrolling', 'sandbox'],
  // The fields of a form stay, but have nothing left to submit. React refuses a "menuitem" with anything in it.
  FORBID_TAGS: ['form', 'menuitem'],
  FORBID_ATTR: ['popover', 'popovertarget', 'popovertargetaction', 'command', 'commandfor'],
  // Phone numbers, calendars, other apps; scripts are refused all the same.
  ALLOW_UNKNOWN_PROTOCOLS: true,
} satisfies Config;

export type Sanitizer = ReturnType<typeof createSanitizer>;

let sanitizer: Sanitizer | undefined;

/**
 * Makes a text that somebody else wrote safe to put into the page: nothing of it runs, submits or takes hold of the
 * app's own elements. Formatting, pictures, media and framed pages of other sites stay.
 */
export function sanitizeHTML(html: string): string {
  sanitizer ??= makeSanitizer((instance) => {
    instance.addHook('uponSanitizeElement', dropSurplus);
    instance.addHook('afterSanitizeAttributes', tameLink);
  });
  weight = 0;
  return sanitizer.sanitize(html, RULES);
}

/** A page with thousands of pictures or frames answers no click for minutes; no honest text comes near this. */
const MOST_WEIGHT = 300;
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
  if (node instanceof Element && added > 0 && weight > MOST_WEIGHT) node.remove();
}

/**
 * A sanitiser of its own, so that no other script's hooks or settings reach it. `prepare` adds hooks that see what the
 * rules are about to take away.
 */
export function makeSanitizer(prepare?: (instance: Sanitizer) => void): Sanitizer {
  const instance = createSanitizer(window);
  prepare?.(instance);
  instance.addHook('uponSanitizeElement', (node) => {
    if (node instanceof Element && isUnwantedFrame(node)) node.remove();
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
 * The browser makes a global variable of every id and name, which code would take for its own: `hybridShell`, and the
 * app believes that it runs on a phone. A variable that is there already stays what it is, even without a value.
 */
function hideFromCode(name: string | null) {
  if (name && !(name in window))
    Reflect.defineProperty(window, name, { value: undefined, configurable: true, writable: true });
}

/** Followed in place, a link that the text keeps as it is would take the app's tab along. */
function tameLink(element: Element) {
  const target = element.getAttribute('href') ?? element.getAttribute('xlink:href');
  if (!target) return;
  if (signsOut(target)) for (const name of ['href', 'xlink:href']) element.removeAttribute(name);
  else if (!toAppPath(target)) element.setAttribute('target', '_blank');
}

/** A framed page gets nothing else of what the reader has allowed the app, such as the camera. */
const readPermissions = (allow: string) => allow.match(/\b(autoplay|fullscreen)\b/g) ?? [];

// The page's own elements, which code finds by their ids, and the frame that gets a member's sign-on.
const TAKEN_IDS = new Set(['app', 'modals', 'autosuggest', 'taluvren-link-frame']);

export function isUnwantedAttribute(name: string, value: string) {
  if (name === 'id' || name === 'name') return TAKEN_IDS.has(value);
  // Another window's name would let a link steer a window or frame that the app has opened.
  if (name === 'target') return value.toLowerCase() !== '_blank';
  // The opened page could lead the app's tab elsewhere.
  if (name === 'rel') return /\bopener\b/i.test(value);
  if (name === 'allow') return readPermissions(value).join(';') !== value;
  return /(src|href)$/.test(name) && /^\s*data:(?!image\/)/i.test(value);
}

const FRAME_ADDRESS = bareRecord({ iframe: 'src', embed: 'src', object: 'data' });

export function isUnwantedFrame(element: Element) {
  const attribute = FRAME_ADDRESS[element.localName];
  if (!attribute) return false;
  const address = toPageAddress(element.getAttribute(attribute));
  return !address || (element.localName !== 'iframe' && isOwnPage(address.href));
}

/** Pages of the app itself would act in the member's name, except the player of shared videos. */
function isOwnPage(source: string | null) {
  const address = toPageAddress(source);
  return address?.host === window.location.host && address.pathname !== '/views';
}

function toPageAddress(source: string | null) {
  const address = source ? parseAddress(source) : null;
  return address && /^https?:$/.test(address.protocol) ? address : null;
}
