import { parseAddress } from 'app/_helpers/parseAddress';

export interface InAppLink {
  /** The first element of the path, or "posts" wherever that stands in it. */
  type: string;
  /** Of the post or room, without the readable words behind it; empty when the path has none. */
  id: string;
  pathName: string;
  /** Query and fragment, which go along but say nothing about the link's kind. */
  search: string;
}

/** Reads an address that leads to a page of the app; null for every other. */
export function classifyLink(url: string, domainName: unknown): InAppLink | null {
  const address = parseAddress(url);
  if (!address) return null;
  const { protocol, hostname, host, pathname, search, hash } = address;
  // The pages of the packaged phone app stand on the device, where a path has no host.
  const isPath = !host && protocol === window.location.protocol;
  const isInApp = isPath || hostname === 'localhost' || hostname === domainName || host === domainName;
  // Read, every address has a path; as it was written, it may have none.
  const hasPath = pathname !== '/' || /(^|[^/])\/([?#]|$)/.test(url);
  // Without its host, a path that begins with two slashes names another one.
  if (!isInApp || !hasPath || pathname.startsWith('//')) return null;
  const elements = pathname.split('/');
  const posts = elements.indexOf('posts');
  const [type = '', id = ''] = elements.slice(posts > 0 ? posts : 1);
  return { type, id: id.split('-')[0] ?? '', pathName: pathname, search: search + hash };
}
