/** Moves the caret after a clicked image. Browsers leave it where it was, so the next input would go there. */
export function putCaretAfter(target: EventTarget | null) {
  if (!(target instanceof HTMLImageElement)) return;
  const after = document.createRange();
  after.setStartAfter(target);
  const selection = document.getSelection();
  selection?.removeAllRanges();
  selection?.addRange(after);
}
