import { parseUrl } from 'app/_helpers/parseUrl';
import parse, { domToReact, Element, type HTMLReactParserOptions, Text } from 'html-react-parser';
import { createElement, Fragment, type ReactNode } from 'react';
import { isBlock } from './blocks';
import { findLink } from './findLink';
import { InlineMention } from './InlineMention';
import { Link } from './Link';
import { sanitizeHTML } from './sanitizeHTML';

export interface InlineAttachment {
  id: number;
  url?: string | null;
}

interface ParseOptions {
  inlineAttachments?: readonly InlineAttachment[];
  keepLinkStyle?: boolean;
}

interface ParsedHTML {
  content: ReactNode;
  /** All URLs that the text links to, without duplicates, in order. */
  linksToEmbed: readonly string[];
}

const INLINE_IMAGE = 'INLINE_IMAGE';

const parsedTexts = new Map<string, ParsedHTML>();

/** Parses each text only once per page load, so that its links and mentions keep their loaded data. */
export function memoParseHTML(text: string, options: ParseOptions): ParsedHTML {
  const files = text.includes(INLINE_IMAGE) ? (options.inlineAttachments ?? []) : [];
  const key = [text, options.keepLinkStyle, ...files.map(({ id, url }) => `${id} ${url}`)].join('\n');
  const parsed = parsedTexts.get(key) ?? parseHTML(text, options);
  parsedTexts.set(key, parsed);
  return parsed;
}

/**
 * Limits the requests of a text, since each link and mention needs one. A text with thousands would block all others.
 */
const MAX_REQUESTS = 100;

interface Found {
  linksToEmbed: Set<string>;
  /** Uses one of the text's requests. Returns false if none is left. */
  canLoad: () => boolean;
}

function parseHTML(text: string, { inlineAttachments = [], keepLinkStyle }: ParseOptions): ParsedHTML {
  let requests = 0;
  const linksToEmbed = new Set<string>();
  const canLoad = () => {
    requests += 1;
    return requests <= MAX_REQUESTS;
  };
  const options: HTMLReactParserOptions = {
    replace(node) {
      if (node instanceof Text)
        return isIdleSpace(node) ? <Fragment /> : readText(node.data, { linksToEmbed, canLoad });
      if (!(node instanceof Element)) return undefined;
      if (node.name === 'pre') return domToReact([node]);
      adaptColor(node);
      nameMedia(node);
      if (node.name === 'img') fillInlineImage(node, inlineAttachments);
      if (node.name === 'a' && node.attribs.href) {
        const { href } = node.attribs;
        const link = findLink(href);
        const isLoaded = canLoad();
        if (link && isLoaded) linksToEmbed.add(link.href);
        return <Link url={href} node={node} keepLinkStyle={keepLinkStyle} isLoaded={isLoaded} />;
      }
      return undefined;
    },
  };
  const content = parse(sanitizeHTML(text), options);
  return { content, linksToEmbed: [...linksToEmbed] };
}

/** Replaces "INLINE_IMAGE:" and an id with the URL of the file. */
function fillInlineImage({ attribs }: Element, files: readonly InlineAttachment[]) {
  // An empty URL would load the page itself.
  if (attribs.src === '') delete attribs.src;
  if (!attribs.src?.includes(INLINE_IMAGE)) return;
  const id = attribs.src.split(':').at(-1);
  const file = id ? files.find((candidate) => candidate.id === Number(id)) : undefined;
  if (file?.url) attribs.src = file.url;
}

/** Without an alternative text, screen readers would read the URL. */
function nameMedia({ name, attribs }: Element) {
  if (name === 'img') attribs.alt ??= '';
  if (name === 'iframe') attribs.title ??= parseUrl(attribs.src ?? '')?.host ?? '';
}

/** Colored text was written for a white background. In dark mode, it is lightened until it is readable. */
function adaptColor({ attribs }: Element) {
  const color = /(?:^|;)\s*color:([^;!]+)/i.exec(attribs.style ?? '')?.[1] ?? attribs.color;
  if (!color) return;
  const lightened = `oklch(from ${color} max(l, var(--least-lightness)) c h)`;
  attribs.style = [attribs.style, `color:light-dark(${color}, ${lightened})`].filter(Boolean).join(';');
}

/** Whether white space has no effect: alone in its block, or between blocks. */
function isIdleSpace({ data, prev, next, parent }: Text) {
  return !data.trim() && [prev, next, parent].every((node) => !(node instanceof Text) && isBlock(node));
}

/** Converts URLs and mentions in plain text to components. Returns text without any unchanged. */
function readText(text: string, { linksToEmbed, canLoad }: Found) {
  const parts: ReactNode[] = [];
  let plain = '';
  const addPart = (part: ReactNode, before: string, after: string) => {
    parts.push(plain + before, part);
    plain = after;
  };
  text.split(' ').forEach((word, index) => {
    if (index > 0) plain += ' ';
    const link = findLink(word);
    const name = word.trim();
    if (link) {
      const isLoaded = canLoad();
      if (isLoaded) linksToEmbed.add(link.href);
      addPart(
        <Link url={link.href} text={link.value} isLoaded={isLoaded} />,
        word.slice(0, link.start),
        word.slice(link.end),
      );
    } else if (/^@\S/.test(name) && canLoad()) {
      const [before = '', after = ''] = word.split(name);
      addPart(<InlineMention text={name} />, before, after);
    } else plain += word;
  });
  return parts.length > 0 ? createElement(Fragment, null, ...parts, plain) : undefined;
}
