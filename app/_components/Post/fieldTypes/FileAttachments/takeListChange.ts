import { type FileItem, has } from './FileItem';

/**
 * Applies the change of a file list from `before` to `after` to the files of a post or comment. Images in texts are
 * among the same files, and the list may not have been updated with them yet.
 */
export function takeListChange(
  previous: readonly FileItem[],
  { before, after }: { before: readonly FileItem[]; after: readonly FileItem[] },
) {
  const isHeld = has(previous);
  const wasListed = has(before);
  const isListed = has(after);
  return [
    ...after.filter((item) => !item.inline || isHeld(item) || !wasListed(item)),
    ...previous.filter((item) => item.inline && !isListed(item) && !wasListed(item)),
  ];
}
