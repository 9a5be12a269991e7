import { decodeEntities } from 'app/_helpers/decodeEntities';
import { escape } from 'es-toolkit';

const IMAGE = /<img\b(?:[^>"']|"[^"]*"|'[^']*')*>/gi;
const SOURCE = /(\ssrc\s*=\s*)("[^"]*"|'[^']*'|[^\s"'>]+)/i;

/**
 * Replaces the source of each image, and removes images for which `getSource` returns null. The rest of the text
 * isn't changed.
 */
export function mapImageSources(html: string, getSource: (source: string) => string | null) {
  return html.replace(IMAGE, (image) => {
    const [, , quoted = ''] = SOURCE.exec(image) ?? [];
    const source = decodeEntities(quoted.replace(/^["']|["']$/g, ''));
    const changed = getSource(source);
    if (changed === null) return '';
    if (changed === source) return image;
    return image.replace(SOURCE, (_all, name: string) => `${name}"${escape(changed)}"`);
  });
}

export function listImageSources(html: string) {
  const sources: string[] = [];
  mapImageSources(html, (source) => {
    sources.push(source);
    return source;
  });
  return sources;
}

export const removeImage = (html: string, source: string) =>
  mapImageSources(html, (other) => (other === source ? null : other));

/**
 * Puts an image back at its place in an earlier version of the text, or at the end if the text around it has changed.
 */
export function restoreImage(html: string, earlier: string, source: string) {
  if (html === removeImage(earlier, source)) return earlier;
  const match = [...earlier.matchAll(IMAGE)].find(([image]) => listImageSources(image).includes(source));
  if (!match) return html;
  const [image] = match;
  const before = earlier.slice(0, match.index);
  const after = earlier.slice(match.index + image.length);
  if (html.startsWith(before)) return before + image + html.slice(before.length);
  if (html.endsWith(after)) return html.slice(0, html.length - after.length) + image + after;
  return `${html}<p>${image}</p>`;
}

/** In a stored text, the source of an uploaded image is its attachment's id. */
export const toMarker = (id: number | string) => `INLINE_IMAGE:${id}`;

/** Whether one of a post's stored texts contains the uploaded image. */
export const holdsImage = (texts: object, id: number | string) =>
  JSON.stringify(texts).includes(`${toMarker(id)}\\"`);

export function readMarker(source: string) {
  const id = /^INLINE_IMAGE:(\d+)$/.exec(source)?.[1];
  return id === undefined ? null : Number(id);
}

/** Whether the image exists only in the browser. */
export const isLocal = (source: string) => source.startsWith('blob:');

/** Whether the image is on one of the tenant's servers, for example in another post. */
export const isOnServer = (source: string, servers: readonly (string | undefined)[]) =>
  servers.some((server) => server && source.startsWith(`${server.replace(/\/$/, '')}/`));
