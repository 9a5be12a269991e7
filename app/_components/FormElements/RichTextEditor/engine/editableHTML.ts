import { HTML_CODE_TAG } from 'app/_components/HTMLContent/htmlCodeTag';
import {
  isBlockedIframe,
  isUnwantedAttribute,
  makeSanitizer,
  RULES,
  type Sanitizer,
} from 'app/_components/HTMLContent/sanitizeHTML';
import { uuid } from 'app/_helpers/uuid';

/*
 * A stored text runs live in the editor, so it has to be sanitized like any other. But a text that is a complete page
 * must be saved unchanged, including its scripts. So active code is stored in inert marker elements, and restored
 * when the editor returns the text.
 */

/**
 * A random value that only this page knows, so that no text can contain forged markers and have code restored from
 * them.
 */
const MARKER_SECRET = uuid();
const MARK = 'kept-code';
const RULES_WITH_MARKS = { ...RULES, ADD_TAGS: [...RULES.ADD_TAGS, MARK, 'htmlcode'] };

let sanitizers: { ordinary: Sanitizer; keeping: Sanitizer } | undefined;

function getSanitizers() {
  sanitizers ??= {
    ordinary: makeSanitizer((instance) => {
      addMarkRules(instance);
      instance.addHook('uponSanitizeElement', (node) => {
        if (node instanceof HTMLStyleElement) keepStyle(node);
      });
    }),
    keeping: makeSanitizer((instance) => {
      addMarkRules(instance);
      keepAll(instance);
    }),
  };
  return sanitizers;
}

const DOCUMENT_TAGS = /<!doctype[^>]*>|<\/?(?:html|head|body)\b(?:"[^"]*"|'[^']*'|[^"'>])*>/gi;

/** Converts a stored text for the editor. */
export function toEditableHTML(source: string) {
  if (!source.includes(HTML_CODE_TAG)) return sanitizeEditable(source);
  // The tags of a whole document would be dropped inside an element.
  const marked = source.replace(DOCUMENT_TAGS, markFor);
  return getSanitizers().keeping.sanitize(marked, RULES_WITH_MARKS);
}

/** Sanitizes HTML that is inserted into the editor. Keeps the editor's own markers. */
export function sanitizeEditable(html: string) {
  return getSanitizers().ordinary.sanitize(html, RULES_WITH_MARKS);
}

const MARKS = new RegExp(`<${MARK} data-kept="${MARKER_SECRET}([^"]*)"></${MARK}>`, 'g');
const LIVE_STYLES = new RegExp(`<style data-live="${MARKER_SECRET}">[^<]*</style>`, 'g');
const KEPT_ATTRIBUTES = new RegExp(` data-kept="${MARKER_SECRET}([^"]*)"`, 'g');

/** Converts the editor's content to the text that is stored. */
export function toStoredHTML(editable: string): string {
  if (!editable.includes(MARKER_SECRET)) return editable;
  return editable
    .replace(LIVE_STYLES, '')
    .replace(MARKS, (_mark, kept) => toStoredHTML(decodeURIComponent(kept)))
    .replace(KEPT_ATTRIBUTES, (_attribute, kept) => decodeURIComponent(kept));
}

/** Converts a text from the code view to the form that the editor would store. */
export const cleanHTML = (source: string) => toStoredHTML(toEditableHTML(source));

const toMarkerValue = (code: string) => MARKER_SECRET + encodeURIComponent(code);
const markFor = (code: string) => `<${MARK} data-kept="${toMarkerValue(code)}"></${MARK}>`;

function makeMark(document: Document, code: string) {
  const mark = document.createElement(MARK);
  mark.setAttribute('data-kept', toMarkerValue(code));
  return mark;
}

const isMarkerValue = (value: string | null) => Boolean(value?.startsWith(MARKER_SECRET));
const isMark = (node: Element) => node.localName === MARK;

function addMarkRules(instance: Sanitizer) {
  instance.addHook('uponSanitizeElement', (node) => {
    if (node instanceof Element && isMark(node) && !isMarkerValue(node.getAttribute('data-kept')))
      node.remove();
  });
  instance.addHook('uponSanitizeAttribute', (_element, attribute) => {
    const isOurs = /^data-(kept|live)$/.test(attribute.attrName);
    if (isOurs && !isMarkerValue(attribute.attrValue)) attribute.keepAttr = false;
  });
}

/** A style sheet also works in the editor, limited to the text. The original is stored in a marker beside it. */
function keepStyle(style: HTMLStyleElement) {
  if (isMarkerValue(style.getAttribute('data-live'))) return;
  style.before(makeMark(style.ownerDocument, style.outerHTML));
  for (const name of style.getAttributeNames()) style.removeAttribute(name);
  style.setAttribute('data-live', MARKER_SECRET);
}

/** Elements that are stored together with their content, which makes no sense without them. */
const WHOLE = 'script, title, noscript, template, iframe, object, embed, link, meta, base, svg, math';

function keepAll(instance: Sanitizer) {
  instance.addHook('uponSanitizeElement', (node, { tagName, allowedTags }) => {
    const document = node.ownerDocument ?? window.document;
    if (node instanceof Comment) node.replaceWith(makeMark(document, `<!--${node.data}-->`));
    if (!(node instanceof Element) || isMark(node)) return;
    if (node instanceof HTMLStyleElement) return keepStyle(node);
    const isAllowed = allowedTags[tagName] && !RULES.FORBID_TAGS.includes(tagName) && !isBlockedIframe(node);
    if (node.matches('svg, math') || (!isAllowed && node.matches(WHOLE)))
      node.replaceWith(makeMark(document, node.outerHTML));
    else if (!isAllowed) {
      const end = `</${node.localName}>`;
      const start = (node.cloneNode() as Element).outerHTML.slice(0, -end.length);
      node.replaceWith(makeMark(document, start), ...node.childNodes, makeMark(document, end));
    }
  });
  instance.addHook('beforeSanitizeAttributes', (element) => {
    if (!(element instanceof Element) || isMark(element)) return;
    const unwanted = Array.from(element.attributes).filter(
      ({ name, value }) =>
        !isMarkerValue(value) &&
        (isUnwantedAttribute(name, value) || !instance.isValidAttribute(element.localName, name, value)),
    );
    if (unwanted.length === 0) return;
    const bare = element.ownerDocument.createElement('i');
    // Moves the attribute nodes, since HTML allows attribute names that `setAttribute` refuses.
    for (const attribute of unwanted) bare.setAttributeNode(element.removeAttributeNode(attribute));
    element.setAttribute('data-kept', toMarkerValue(bare.outerHTML.slice('<i'.length, -'></i>'.length)));
  });
}
