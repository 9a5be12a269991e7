/*
 * Recognises video links by host first, then takes the id from the path or the query, and returns
 * null as soon as a step finds nothing.
 */
import { parseUrl } from 'app/_helpers/parseUrl';

export interface VideoInfo {
  provider: 'youtube' | 'vimeo';
  id: string;
}

const YOUTUBE_PATH = /^\/(?:embed|shorts|live|v)\/([\w-]+)/;
const VIMEO_PATH = /^\/(?:video\/|channels\/[^/]+\/|groups\/[^/]+\/videos\/)?(\d+)/;

/** The video that a URL leads to, if it is on a site whose player can be embedded. */
export function readVideoLink(url: string): VideoInfo | null {
  const parsedUrl = parseUrl(url);
  if (!parsedUrl) return null;
  const { pathname, searchParams } = parsedUrl;
  const site = parsedUrl.hostname.replace(/^(www|m|music|player)\./, '');
  if (site === 'youtu.be') return video('youtube', /^\/([\w-]+)/.exec(pathname)?.[1]);
  if (site === 'youtube.com' || site === 'youtube-nocookie.com') {
    // For "/watch?v=abc&t=4" this gives "abc"; other paths fall through to `YOUTUBE_PATH`.
    const watched = pathname === '/watch' ? /^[\w-]+/.exec(searchParams.get('v') ?? '')?.[0] : undefined;
    return video('youtube', watched ?? YOUTUBE_PATH.exec(pathname)?.[1]);
  }
  return site === 'vimeo.com' ? video('vimeo', VIMEO_PATH.exec(pathname)?.[1]) : null;
}

/**
 * A missing id gives null, so callers never get a `VideoInfo` without one.
 */
const video = (provider: VideoInfo['provider'], id?: string) => (id ? { provider, id } : null);
