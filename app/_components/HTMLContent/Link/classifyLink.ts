import { parseUrl } from 'app/_helpers/parseUrl';

export interface InAppLink {
  /** The first segment of the path, or "posts" if the path contains it. */
  type: string;
  /** The id of the post or room, without the title that may follow it. Empty if the path has none. */
  id: string;
  pathName: string;
  /** The query and fragment, which don't affect the type of link. */
  search: string;
}

/** Parses a URL that leads to a page of the app. Returns null for all others. */
export function classifyLink(url: string, domainName: unknown): InAppLink | null {
  const parsedUrl = parseUrl(url);
  if (!parsedUrl) return null;
  const { protocol, hostname, host, pathname, search, hash } = parsedUrl;
  // The phone app is a local page, where a path has no host.
  const isPath = !host && protocol === window.location.protocol;
  const isInApp = isPath || hostname === 'localhost' || hostname === domainName || host === domainName;
  // `URL` adds a path even if the text has none.
  const hasPath = pathname !== '/' || /(^|[^/])\/([?#]|$)/.test(url);
  // Without its origin, a path that starts with two slashes would be another host.
  if (!isInApp || !hasPath || pathname.startsWith('//')) return null;
  const elements = pathname.split('/');
  const posts = elements.indexOf('posts');
  const [type = '', id = ''] = elements.slice(posts > 0 ? posts : 1);
  return { type, id: id.split('-')[0] ?? '', pathName: pathname, search: search + hash };
}
