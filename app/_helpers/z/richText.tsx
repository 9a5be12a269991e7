import { playerUrl } from 'app/_components/HTMLContent/Embed/playerUrl';
import { readVideoLink } from 'app/_components/HTMLContent/Embed/readVideoLink';
import { HTML_CODE_TAG } from 'app/_components/HTMLContent/htmlCodeTag';
import { classifyLink } from 'app/_components/HTMLContent/Link/classifyLink';
import { signsOut } from 'app/_components/HTMLContent/Link/signsOut';
import { sanitizeHTML } from 'app/_components/HTMLContent/sanitizeHTML';
import { onFileServer } from 'app/_helpers/onFileServer';
import { preloadable } from 'app/_helpers/preloadable';
import { toAppPath } from 'app/_helpers/toAppPath';
import { uuid } from 'app/_helpers/uuid';
import { publishedAppSettings, zelto } from 'app/_helpers/zelto';
import { isNative } from 'app/native/isNative';
import { find } from 'linkifyjs';
import type { ReactNode } from 'react';
import { nameOfPath } from './recordNames';
import { escapeAttribute } from './texts';

/** A file that a text refers to by its id. */
interface Atom {
  atom_id: number | string;
  content: { provisioned_url?: string; image_url?: string };
}

/** Click handlers of links. They contain nothing from the text: each reads the URL from its own link. */
const CLICKS = {
  inApp:
    "if(window.ZELTO?.appRouter?.navigate){ZELTO.appRouter.navigate(this.getAttribute('href'),{trigger:true});return false}",
  outside: 'window.open(this.href,z.blank);return false',
  call: "window.open('tel:'+this.textContent,'_system')",
};

/** Without a scheme, a name counts as a URL only with one of these endings. */
const BARE_URL =
  /^[^/?#:]+\.(com|de|org|jp|uk|net|edu|cn|it|mo|fr|ru|nl|pl|ca|cz|ch|au|br|kr|us|se|at|dk|es|be|no|tw|hu|info|fi|tv|biz|gov|int|mil|pro|co)([/?#:]|$)/i;
/** With a scheme, any ending of two to four letters counts. */
const FULL_URL = /^\w+:\/\/[^/?#:]+\.[a-z]{2,4}([/?#:]|$)/i;
const MENTION = /(?<=^|[\s>"'[(])@[\w.-]*\w/g;
const PHONE_NUMBER = /(?<!\w)(\+\d{1,2}\s)?(\(\d{3}\)|\d{3})[\s.-]?\d{3}[\s.-]\d{4}\b/g;
/** Each link may become a video player, and thousands of them would freeze the page. */
const MAX_LINKS = 499;

function element(tag: string, attributes: Record<string, string>, ...content: (string | Node)[]) {
  const made = document.createElement(tag);
  for (const [name, value] of Object.entries(attributes)) made.setAttribute(name, value);
  made.append(...content);
  return made;
}

function pathIn(pageUrl: string) {
  const link = classifyLink(pageUrl, publishedAppSettings().main_domain_name);
  return link ? link.pathName + link.search : toAppPath(pageUrl);
}

const profileLink = (mention: string) =>
  element(
    'a',
    { href: `/profiles?alias=${mention.slice(1)}`, class: 'at appLink', onclick: CLICKS.inApp },
    mention,
  );

/** Video sites that only older texts contain. */
function legacyPlayerUrl(pageUrl: string) {
  const twitch = /^https?:\/\/(?:www\.|m\.)?twitch\.tv\/videos\/(\d+)/i.exec(pageUrl)?.[1];
  // The site requires the name of the page that embeds it.
  if (twitch)
    return `https://player.twitch.tv/?autoplay=false&video=${twitch}&parent=${window.location.hostname}`;
  const dailymotion = /^https?:\/\/(?:(?:www\.)?dailymotion\.com\/(?:embed\/)?video|dai\.ly)\/(\w+)/i.exec(
    pageUrl,
  )?.[1];
  return dailymotion && `https://www.dailymotion.com/embed/video/${dailymotion}`;
}

function linkTo(pageUrl: string, text: string) {
  const video = readVideoLink(pageUrl);
  const player = video ? playerUrl(video) : legacyPlayerUrl(pageUrl);
  if (player) {
    const frame = { width: '100%', height: '325', frameborder: '0', allowfullscreen: '' };
    return element('iframe', { ...frame, src: player });
  }
  const path = pathIn(pageUrl);
  const label = text.replace(/^\w+:\/\//, '');
  if (!path)
    return element(
      'a',
      { href: pageUrl, class: 'offsite', onclick: CLICKS.outside },
      label,
      element('span', { class: 'offsiteLink' }),
    );
  const title = /posts\/\d+-([^/?#]+)$/.exec(path)?.[1]?.replaceAll('-', ' ') ?? nameOfPath(path);
  const attributes = { href: path, class: 'richPostLink appLink', onclick: CLICKS.inApp };
  return element('a', attributes, String(title || label));
}

type Finder = (text: string) => { start: number; end: number; make: () => Node }[];

const matches =
  (pattern: RegExp, make: (match: string) => Node): Finder =>
  (text) =>
    [...text.matchAll(pattern)].map(({ 0: match, index }) => ({
      start: index,
      end: index + match.length,
      make: () => make(match),
    }));

const findMentions = matches(MENTION, profileLink);
const findPhoneNumbers = matches(PHONE_NUMBER, (number) =>
  element('span', { class: 'inlinePhoneNumber', onclick: CLICKS.call }, number),
);

function urlFinder(): Finder {
  let left = MAX_LINKS;
  return (text) =>
    find(text, 'url', { defaultProtocol: 'http' })
      .filter(({ value }) => FULL_URL.test(value) || BARE_URL.test(value))
      .filter(({ href }) => !signsOut(href))
      .splice(0, left)
      .map(({ start, end, value, href }) => {
        left -= 1;
        return { start, end, make: () => linkTo(href, value) };
      });
}

/** Replaces matches in the text with the elements that the finders return. Skips links and code. */
function replaceWords(content: DocumentFragment, finders: Finder[]) {
  const walker = document.createTreeWalker(content, NodeFilter.SHOW_TEXT);
  const nodes: Text[] = [];
  while (walker.nextNode()) nodes.push(walker.currentNode as Text);
  for (const node of nodes) {
    if (node.parentElement?.closest('a, code, pre, style')) continue;
    const found = finders
      .flatMap((finder) => finder(node.data))
      .sort((one, other) => one.start - other.start);
    const parts: (string | Node)[] = [];
    let end = 0;
    for (const word of found) {
      if (word.start < end) continue;
      parts.push(node.data.slice(end, word.start), word.make());
      end = word.end;
    }
    if (end > 0) node.replaceWith(...parts, node.data.slice(end));
  }
}

/** Adds the links after sanitizing, so that nothing in the text can run. */
function formatMarkup(markup: string, finders: Finder[]) {
  const template = document.createElement('template');
  const cleaned = markup
    .replace(/\.\.\/..\/posts\//g, 'posts/')
    .replace(/(&amp;|&)feature=youtu\.be\b/gi, '');
  template.innerHTML = sanitizeHTML(cleaned);
  for (const anchor of template.content.querySelectorAll('a[href]')) {
    const pageUrl = anchor.getAttribute('href') ?? '';
    const path = pathIn(pageUrl);
    if (path) anchor.setAttribute('href', path);
    anchor.setAttribute('onclick', path ? CLICKS.inApp : CLICKS.outside);
    anchor.classList.add('inlineLink');
  }
  replaceWords(template.content, finders);
  return template.innerHTML;
}

const LIST = /(?:^[*-][ \t]+\S.*(?:\n\s*)?)+/gm;
const BLOCK = /(div|blockquote|p|ul)>|<hr|<table/;

/** Turns lines that start with "*" or "-" into a list, and separates paragraphs at blank lines. */
function makeBlocks(text: string) {
  const withLists = text.replace(LIST, (list) => {
    const items = list.split('\n').filter((line) => line.trim());
    return `\n\n<ul>${items.map((line) => `<li>${line.slice(1).trim()}</li>`).join('')}</ul>\n\n`;
  });
  return withLists
    .split(/\n\s*\n/)
    .map((block) => block.trim())
    .filter(Boolean)
    .map((block) => (BLOCK.test(block) ? block : `<p>${block.replace(/\s*\n\s*/g, '<br>')}</p>`))
    .join('');
}

function urlOfAtom(id: string, extraAtoms: Atom[]) {
  const ofPost = (zelto().postView?.model?.get('atoms') ?? []) as Atom[];
  const atom = [...ofPost, ...extraAtoms].find(({ atom_id }) => String(atom_id) === id);
  const { provisioned_url, image_url } = atom?.content ?? {};
  return provisioned_url ?? (image_url ? onFileServer(image_url) : '');
}

function richExternalUrlFix(markup: string, withoutMentions = false) {
  return formatMarkup(markup, withoutMentions ? [] : [findMentions]);
}

function richText(text: unknown, withoutMentions = false, atoms: Atom[] = []) {
  if (typeof text !== 'string' || !text) return text;
  if (text.includes(HTML_CODE_TAG)) return richExternalUrlFix(text, withoutMentions);
  const codes: string[] = [];
  const plain = text
    .replace(/<code>(.*?)<\/code>/gs, (_, code: string) => {
      codes.push(`<code>${escapeAttribute(code.trim())}</code>`);
      return 'COdEbLk';
    })
    .replace(/INLINE_IMAGE:(\d+)/g, (_, id) => escapeAttribute(urlOfAtom(id, atoms)));
  const finders = [
    urlFinder(),
    ...(withoutMentions ? [] : [findMentions]),
    ...(isNative() ? [findPhoneNumbers] : []),
  ];
  return formatMarkup(makeBlocks(plain), finders).replace(/COdEbLk/g, () => codes.shift() ?? '');
}

/** The formatting characters of older texts, in the order in which they apply. */
const FORMATTING: [RegExp, string][] = [
  [/(^|>|\n)[*-] (\S.+)/g, '$1<li>$2</li>'],
  [/(^|\n)[>|] (\S.+)/g, '$1<blockquote>$2</blockquote>'],
  [/(^|[\s>])\*([^\s<*][^*]+)\*/g, '$1<strong>$2</strong>'],
  [/(^|[\s>])_([^_]+)_/g, '$1<u>$2</u>'],
  [/(^|[\s>])%([^%]+)%/g, '$1<em>$2</em>'],
  // A color or a number is not a hashtag.
  [
    /(^|[\s>(])#(?!(?:ff6600|0000ff|ff0000|ff00ff|ffff00|00ff00)\b)(?=[\d.-]*[a-z])([\w.-]*\w)/gi,
    '$1<a class="hash appLink" href="/search?q=%23$2">#$2</a>',
  ],
  [/\n--([^-\n].*)/g, '<div class="sigToggle">...</div><div class="sigHide">$1</div>'],
  [/\.@/, '@'],
];
const SENTENCE_START = /(?<=[^.][.!?]\s+|<li> |\| )[a-z]/g;

const Content = preloadable(async () => ({
  default: (await import('app/_components/HTMLContent')).MessageHTMLContent,
}));

/** Rendered like the text of a post. */
function linkParserJSX(text: string | readonly ReactNode[]): ReactNode {
  if (typeof text !== 'string')
    return text.map((part) => (typeof part === 'string' ? linkParserJSX(part) : part));
  const markup = FORMATTING.reduce(
    (formatted, [marker, replacement]) => formatted.replace(marker, replacement),
    text.replace(SENTENCE_START, (letter) => letter.toUpperCase()),
  );
  return (
    <div key={uuid()}>
      <Content textContent={markup} />
    </div>
  );
}

/** Legacy names for formatted text. */
export const richTexts = { richText, richExternalUrlFix, linkParserJSX };
