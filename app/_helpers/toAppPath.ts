import { parseUrl } from './parseUrl';

/** The path in the app that an external URL points to, or undefined if it leads elsewhere. */
export function toAppPath(url: unknown) {
  const target = typeof url === 'string' && url ? parseUrl(url) : null;
  const { protocol, host } = window.location;
  if (!target || target.protocol !== protocol || target.host !== host) return undefined;
  // Without its origin, a path that starts with "//" would point to another host.
  if (target.pathname.startsWith('//')) return undefined;
  return `${target.pathname}${target.search}${target.hash}`;
}
