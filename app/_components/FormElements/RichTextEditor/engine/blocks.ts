/** What stands on lines of its own and can hold words. */
export const BLOCKS = 'p, h1, h2, h3, h4, h5, h6, li, blockquote, pre, td, th, div';

/** What holds items, rows or cells, and no words of its own. */
export const FRAMES = 'ul, ol, table, thead, tbody, tfoot, tr';

/** The blocks that hold what a range covers; of nested ones the outer. */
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
