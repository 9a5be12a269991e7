export interface HighlightOptions {
  className?: string;
  /** The tag name of the element that wraps each match. */
  element?: string;
  caseSensitive?: boolean;
  /** Matches only at the start of a word. */
  wordsOnly?: boolean;
}

/**
 * Highlights the words in the element's text. A leading "#" or "@" is ignored, since tags and names are shown without
 * it.
 */
export function highlightWords(
  root: Node,
  words: string | string[],
  {
    className = 'highlight',
    element = 'span',
    caseSensitive = false,
    wordsOnly = true,
  }: HighlightOptions = {},
) {
  const wanted = [words].flat().filter(Boolean);
  if (wanted.length === 0) return;
  const escaped = wanted.map((word) => word.replace(/[-[\]{}()*+?.,\\^$|#\s]/g, '\\$&')).join('|');
  const pattern = new RegExp(
    `${wordsOnly ? '\\b' : ''}(${escaped.replace(/\\#|@/, '')})`,
    caseSensitive ? '' : 'i',
  );
  highlight(root, pattern, element, className);
}

/** Returns how many nodes were inserted after the given one. */
export function highlight(node: Node, pattern: RegExp, element = 'span', className = 'highlight'): number {
  if (node instanceof Text) {
    const match = pattern.exec(node.data);
    if (!match?.[0]) return 0;
    const mark = document.createElement(element);
    mark.className = className;
    const found = node.splitText(match.index);
    found.splitText(match[0].length);
    found.replaceWith(mark);
    mark.append(found);
    return 1;
  }
  if (!(node instanceof Element) || /script|style/i.test(node.tagName)) return 0;
  if (node.matches(element) && node.className === className) return 0;
  for (let childIndex = 0; childIndex < node.childNodes.length; childIndex += 1) {
    const child = node.childNodes[childIndex];
    if (child) childIndex += highlight(child, pattern, element, className);
  }
  return 0;
}
