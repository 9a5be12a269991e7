/**
 * Copies through a text area, since the clipboard interface is missing on plain-http pages. Tells whether the browser
 * has done it; it refuses where the member hasn't acted on the page.
 */
export function copyToClipboard(text: string) {
  const origin = document.activeElement;
  const area = document.createElement('textarea');
  area.value = text;
  // A dialog takes the focus back from anything outside it, and then nothing would be copied.
  (origin?.parentElement ?? document.body).append(area);
  area.focus();
  area.select();
  let hasCopied = false;
  try {
    hasCopied = document.execCommand('copy');
  } catch {
    // Refused as well.
  }
  area.remove();
  if (origin instanceof HTMLElement) origin.focus();
  return hasCopied;
}
