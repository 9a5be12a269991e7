import { parseAddress } from './parseAddress';

/** The place in the app that an address from outside names; none for addresses that lead elsewhere. */
export function toAppPath(address: unknown) {
  const target = typeof address === 'string' && address ? parseAddress(address) : null;
  const { protocol, host } = window.location;
  if (!target || target.protocol !== protocol || target.host !== host) return undefined;
  // Without its host, a path that begins like this names another one.
  if (target.pathname.startsWith('//')) return undefined;
  return `${target.pathname}${target.search}${target.hash}`;
}
