/** Block elements that can contain text. */
export const BLOCKS = 'p, h1, h2, h3, h4, h5, h6, li, blockquote, pre, td, th, div';

/** Elements that contain items, rows or cells, but no text of their own. */
export const CONTAINERS = 'ul, ol, table, thead, tbody, tfoot, tr';

/** The outermost blocks that a range covers. */
export function findBlocks(element: HTMLElement, range: Range | null) {
  const found = new Set<HTMLElement>();
  const walker = document.createTreeWalker(element);
  while (range && walker.nextNode()) {
    const node = walker.currentNode;
    if (node.firstChild || !range.intersectsNode(node)) continue;
    const block = (node instanceof Element ? node : node.parentElement)?.closest<HTMLElement>(BLOCKS);
    if (block && block !== element) found.add(block);
  }
  return [...found].filter((block) => ![...found].some((other) => other !== block && other.contains(block)));
}
