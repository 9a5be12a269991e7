import { appendParamToUrl } from 'app/_helpers/auth';
import { downloadFile } from 'app/_helpers/downloadFile';
import { escapeAttribute } from './texts';

/** Addresses and their queries. */
export const addresses = {
  appendParamToUrl,
  downloadFile,

  /** Sets one parameter; of several with the name, the last. */
  appendUrlParam: (name: string, value: string, url: string) => {
    const [base = '', query = ''] = url.split('?');
    const pairs = query.split('&').filter(Boolean);
    const place = pairs.findLastIndex((pair) => pair.split('=')[0] === encodeURI(name));
    const pair = `${encodeURI(name)}=${encodeURI(value)}`;
    return `${base}?${(place < 0 ? [...pairs, pair] : pairs.with(place, pair)).join('&')}`;
  },

  /** The last value of the name in the page's own query. */
  findGetParameter: (name: string) => {
    const pairs = window.location.search.slice(1).split('&');
    const pair = pairs.map((text) => text.split('=')).findLast(([known]) => known === name);
    return pair ? decodeURIComponent(pair[1] ?? '') : null;
  },

  parseQueryString: (text: string): Record<string, string | undefined> =>
    Object.fromEntries(
      (text ? decodeURI(text).split('&') : []).map((piece) => {
        const [name = '', value, ...rest] = piece.split('=');
        return [name, rest.length > 0 ? undefined : value];
      }),
    ),

  /** A link that opens beside the app; what is no text comes back as it is. */
  makeLink: <Address>(address: Address) => {
    if (typeof address !== 'string' || !address) return address;
    const target = escapeAttribute(address.startsWith('http') ? address : `http://${address}`);
    return `<a href="${target}" class="offsite" target="_blank" rel="noopener noreferrer">${escapeAttribute(address)}</a>`;
  },
};
