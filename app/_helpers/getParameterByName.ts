/** The decoded value of a query parameter: '' if it has no value, null if it is missing. */
export function getParameterByName(name: string, url = window.location.href) {
  const place = new RegExp(`[?&]${name.replace(/[[\]]/g, '\\$&')}(=([^&#]*)|&|#|$)`).exec(url);
  if (!place) return null;
  return decodeURIComponent((place[2] ?? '').replace(/\+/g, ' '));
}
