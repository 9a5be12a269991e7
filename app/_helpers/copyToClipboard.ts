/**
 * Copies through a text area, since plain-http pages have no clipboard API. Returns whether it worked: browsers
 * refuse without a click or key press.
 */
export function copyToClipboard(text: string) {
  const origin = document.activeElement;
  const area = document.createElement('textarea');
  area.value = text;
  // Inside the same parent, since a dialog would take the focus back and nothing would be copied.
  (origin?.parentElement ?? document.body).append(area);
  area.focus();
  area.select();
  let hasCopied = false;
  try {
    hasCopied = document.execCommand('copy');
  } catch {
    // Some browsers throw instead of returning false.
  }
  area.remove();
  if (origin instanceof HTMLElement) origin.focus();
  return hasCopied;
}
