/**
 * A mention, hashtag or emoji goes as a whole. Finds the one that Backspace or Delete is about to take a piece of, at
 * the caret or around it.
 */
export function findDeletable(caret: Range | null, key: string): Element | null {
  if (!caret?.collapsed || (key !== 'Backspace' && key !== 'Delete')) return null;
  const isBack = key === 'Backspace';
  const { startContainer: node, startOffset: offset } = caret;
  const around = (node instanceof Element ? node : node.parentElement)?.closest(DELETABLE);
  if (around) return around;
  let neighbour: Node | null | undefined;
  if (node instanceof Text) {
    const between = isBack ? node.data.slice(0, offset) : node.data.slice(offset);
    if (between) return null;
    neighbour = isBack ? node.previousSibling : node.nextSibling;
  } else neighbour = node.childNodes[isBack ? offset - 1 : offset];
  return neighbour instanceof Element && neighbour.matches(DELETABLE) ? neighbour : null;
}

// A whole code block is too much to lose with one key.
const DELETABLE = 'span.fr-deletable';
