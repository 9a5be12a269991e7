/** The decoded value of a query parameter: '' if it has no value, null if it is missing. */
export function getParameterByName(name: string, url = window.location.href) {
  const match = new RegExp(`[?&]${name.replace(/[[\]]/g, '\\$&')}(=([^&#]*)|&|#|$)`).exec(url);
  if (!match) return null;
  return decodeURIComponent((match[2] ?? '').replace(/\+/g, ' '));
}
