import type { FileItem } from './FileItem';
import { has } from './mergeFileItems';

/**
 * The files of a post or comment once the list of them has been changed from `before` to `after`. Texts put their
 * pictures among the same files and take them out again, which the list may not have heard of yet.
 */
export function takeListChange(
  held: readonly FileItem[],
  { before, after }: { before: readonly FileItem[]; after: readonly FileItem[] },
) {
  const isHeld = has(held);
  const wasListed = has(before);
  const isListed = has(after);
  return [
    ...after.filter((item) => !item.inline || isHeld(item) || !wasListed(item)),
    ...held.filter((item) => item.inline && !isListed(item) && !wasListed(item)),
  ];
}
