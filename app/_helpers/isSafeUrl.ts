import { parseUrl } from './parseUrl';

const RUN_IN_THE_PAGE = ['javascript:', 'vbscript:', 'data:'];

/**
 * Whether a URL from another person can be opened. Allows web pages, email addresses, phone numbers and other apps,
 * but no `javascript:` or `data:` URLs.
 */
export function isSafeUrl(url: string) {
  const target = parseUrl(url);
  return target !== null && !RUN_IN_THE_PAGE.includes(target.protocol);
}
