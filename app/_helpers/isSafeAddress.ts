import { parseAddress } from './parseAddress';

const RUN_IN_THE_PAGE = ['javascript:', 'vbscript:', 'data:'];

/**
 * Whether an address that somebody else wrote can be opened: web pages, mails, calls and other apps can, scripts and
 * documents inside the address can't.
 */
export function isSafeAddress(address: string) {
  const target = parseAddress(address);
  return target !== null && !RUN_IN_THE_PAGE.includes(target.protocol);
}
