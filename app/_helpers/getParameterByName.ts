/** The decoded value of a query parameter; empty when the address only names it, null when it doesn't. */
export function getParameterByName(name: string, url = window.location.href) {
  const place = new RegExp(`[?&]${name.replace(/[[\]]/g, '\\$&')}(=([^&#]*)|&|#|$)`).exec(url);
  if (!place) return null;
  return decodeURIComponent((place[2] ?? '').replace(/\+/g, ' '));
}
