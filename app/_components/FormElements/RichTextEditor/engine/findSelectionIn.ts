/**
 * Carries the document's selection over to a copy of a text, by following each node's child
 * indexes from the original down through the copy.
 */
type Place = [node: Node, offset: number];

/** What is selected in a text, as places in a copy of it. */
export function findSelectionIn(copy: Element, original: Element): [...Place, ...Place] | null {
  const findTwin = (node: Node): Node | undefined => {
    if (node === original) return copy;
    const parent = node.parentNode;
    const place = Array.from(parent?.childNodes ?? []).indexOf(node as ChildNode);
    // A node outside the original climbs to a root without a parent, which makes the whole result
    // null.
    return parent ? findTwin(parent)?.childNodes[place] : undefined;
  };
  const findPlace = (node: Node | null, offset: number): Place | null => {
    const twin = node && findTwin(node);
    // The twin may be shorter: offset 5 in a text of 3 characters becomes 3.
    return twin
      ? [twin, Math.min(offset, twin instanceof Text ? twin.length : twin.childNodes.length)]
      : null;
  };
  const selection = document.getSelection();
  const anchor = selection && findPlace(selection.anchorNode, selection.anchorOffset);
  const focus = selection && findPlace(selection.focusNode, selection.focusOffset);
  return anchor && focus && [...anchor, ...focus];
}
