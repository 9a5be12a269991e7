/** For an image that was clicked: browsers leave the caret where it was, and what is typed then would go elsewhere. */
export function putCaretBehind(target: EventTarget | null) {
  if (!(target instanceof HTMLImageElement)) return;
  const behind = document.createRange();
  behind.setStartAfter(target);
  const selection = document.getSelection();
  selection?.removeAllRanges();
  selection?.addRange(behind);
}
