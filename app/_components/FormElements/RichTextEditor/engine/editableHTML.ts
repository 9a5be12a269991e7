import { HTML_CODE_TAG } from 'app/_components/HTMLContent/htmlCodeTag';
import {
  isUnwantedAttribute,
  isUnwantedFrame,
  makeSanitizer,
  RULES,
  type Sanitizer,
} from 'app/_components/HTMLContent/sanitizeHTML';
import { uuid } from 'app/_helpers/uuid';

/*
 * In the editor a stored text is live, so it passes the sanitiser like any other. A text that is a page of its own,
 * though, has to leave as it came, scripts included. What would act there is written into inert marks, and written
 * back into the text when the editor hands it out.
 */

/** Known to this page alone, so that no text can bring marks of its own and have code written out of them. */
const SEAL = uuid();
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

/** What the editor shows of a stored text. */
export function openHTML(source: string) {
  if (!source.includes(HTML_CODE_TAG)) return sanitizeEditable(source);
  // The tags of a whole document don't survive inside an element.
  const marked = source.replace(DOCUMENT_TAGS, markFor);
  return getSanitizers().keeping.sanitize(marked, RULES_WITH_MARKS);
}

/** Cleans what is put into the editor: markup from elsewhere, and its own with the marks in it. */
export function sanitizeEditable(html: string) {
  return getSanitizers().ordinary.sanitize(html, RULES_WITH_MARKS);
}

const MARKS = new RegExp(`<${MARK} data-kept="${SEAL}([^"]*)"></${MARK}>`, 'g');
const LIVE_STYLES = new RegExp(`<style data-live="${SEAL}">[^<]*</style>`, 'g');
const KEPT_ATTRIBUTES = new RegExp(` data-kept="${SEAL}([^"]*)"`, 'g');

/** The text to store, from what the editor shows. */
export function closeHTML(editable: string): string {
  if (!editable.includes(SEAL)) return editable;
  return editable
    .replace(LIVE_STYLES, '')
    .replace(MARKS, (_mark, kept) => closeHTML(decodeURIComponent(kept)))
    .replace(KEPT_ATTRIBUTES, (_attribute, kept) => decodeURIComponent(kept));
}

/** A text that was written as code, as the editor would store it. */
export const cleanHTML = (source: string) => closeHTML(openHTML(source));

const seal = (code: string) => SEAL + encodeURIComponent(code);
const markFor = (code: string) => `<${MARK} data-kept="${seal(code)}"></${MARK}>`;

function makeMark(document: Document, code: string) {
  const mark = document.createElement(MARK);
  mark.setAttribute('data-kept', seal(code));
  return mark;
}

const isSealed = (value: string | null) => Boolean(value?.startsWith(SEAL));
const isMark = (node: Element) => node.localName === MARK;

function addMarkRules(instance: Sanitizer) {
  instance.addHook('uponSanitizeElement', (node) => {
    if (node instanceof Element && isMark(node) && !isSealed(node.getAttribute('data-kept'))) node.remove();
  });
  instance.addHook('uponSanitizeAttribute', (_element, attribute) => {
    const isOurs = /^data-(kept|live)$/.test(attribute.attrName);
    if (isOurs && !isSealed(attribute.attrValue)) attribute.keepAttr = false;
  });
}

/** A style sheet works in the editor too, on the text alone; the one to store stands in a mark beside it. */
function keepStyle(style: HTMLStyleElement) {
  if (isSealed(style.getAttribute('data-live'))) return;
  style.before(makeMark(style.ownerDocument, style.outerHTML));
  for (const name of style.getAttributeNames()) style.removeAttribute(name);
  style.setAttribute('data-live', SEAL);
}

/** Elements whose content is nothing without them. */
const WHOLE = 'script, title, noscript, template, iframe, object, embed, link, meta, base, svg, math';

function keepAll(instance: Sanitizer) {
  instance.addHook('uponSanitizeElement', (node, { tagName, allowedTags }) => {
    const document = node.ownerDocument ?? window.document;
    if (node instanceof Comment) node.replaceWith(makeMark(document, `<!--${node.data}-->`));
    if (!(node instanceof Element) || isMark(node)) return;
    if (node instanceof HTMLStyleElement) return keepStyle(node);
    const isAllowed = allowedTags[tagName] && !RULES.FORBID_TAGS.includes(tagName) && !isUnwantedFrame(node);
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
        !isSealed(value) &&
        (isUnwantedAttribute(name, value) || !instance.isValidAttribute(element.localName, name, value)),
    );
    if (unwanted.length === 0) return;
    const bare = element.ownerDocument.createElement('i');
    // Moved as they are: code may have attributes whose names no script could write.
    for (const attribute of unwanted) bare.setAttributeNode(element.removeAttributeNode(attribute));
    element.setAttribute('data-kept', seal(bare.outerHTML.slice('<i'.length, -'></i>'.length)));
  });
}
