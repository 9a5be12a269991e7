import { appendParamToUrl } from 'app/_helpers/auth';
import { downloadFile } from 'app/_helpers/downloadFile';
import { escapeAttribute } from './texts';

/** Helpers for URLs and their queries. */
export const addresses = {
  appendParamToUrl,
  downloadFile,

  /** Sets a query parameter. If there are several with the name, changes the last one. */
  appendUrlParam: (name: string, value: string, url: string) => {
    const [base = '', query = ''] = url.split('?');
    const pairs = query.split('&').filter(Boolean);
    const index = pairs.findLastIndex((pair) => pair.split('=')[0] === encodeURI(name));
    const pair = `${encodeURI(name)}=${encodeURI(value)}`;
    return `${base}?${(index < 0 ? [...pairs, pair] : pairs.with(index, pair)).join('&')}`;
  },

  /** The last value of a parameter in the page's query. */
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

  /** Makes a link that opens outside the app. Returns anything but text unchanged. */
  makeLink: <Address>(address: Address) => {
    if (typeof address !== 'string' || !address) return address;
    const target = escapeAttribute(address.startsWith('http') ? address : `http://${address}`);
    return `<a href="${target}" class="offsite" target="_blank" rel="noopener noreferrer">${escapeAttribute(address)}</a>`;
  },
};
