import { randomBytes } from 'node:crypto';
import type { Hono } from 'hono';
import { type Platform, refuse } from '../../context';
import type { Database } from '../../database';

interface Picture {
  type: string;
  content: Uint8Array;
}

/** Stores a picture and returns the URL that serves it in every size. */
export function addPicture(database: Database, { type, content }: Picture) {
  const key = randomBytes(12).toString('hex');
  const extension = /^image\/([a-z]+)/.exec(type)?.[1];
  database.run('INSERT INTO pictures VALUES (?, ?, ?)', key, type, content);
  return `/pictures/${key}.${extension}`;
}

export async function addUploadedPicture(database: Database, file: unknown) {
  if (!(file instanceof File) || !/^image\/[a-z]/.test(file.type))
    return refuse('This file isn’t a supported image.');
  return addPicture(database, { type: file.type, content: new Uint8Array(await file.arrayBuffer()) });
}

/** Scales the picture to the requested size: cropped to fill it ("76c76") or fitted into it ("76x76"). */
function resize({ type, content }: Picture, [, width, fit, height]: string[]) {
  const data = Buffer.from(content).toString('base64');
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">
    <image width="100%" height="100%" preserveAspectRatio="xMidYMid ${fit === 'c' ? 'slice' : 'meet'}"
      href="data:${type};base64,${data}"/></svg>`;
}

export function pictureRoutes(app: Hono, { database }: Platform) {
  app.get('/pictures/:file', (context) => {
    const [, key = '', size] = /^([a-f\d]+)(_\d+[cx]\d+)?\./.exec(context.req.param('file')) ?? [];
    const picture = database.one<Picture>('SELECT * FROM pictures WHERE key = ?', key);
    if (!picture) return context.notFound();
    const sizes = size && /_(\d+)([cx])(\d+)/.exec(size);
    return context.body(sizes ? resize(picture, sizes) : new Uint8Array(picture.content), 200, {
      'Content-Type': sizes ? 'image/svg+xml' : picture.type,
      'Cache-Control': 'public, max-age=31536000, immutable',
      // An SVG file can contain scripts, which must not run on the app's origin when it is opened directly.
      'Content-Security-Policy': "default-src 'none'; img-src data:; style-src 'unsafe-inline'; sandbox",
      'X-Content-Type-Options': 'nosniff',
    });
  });
}
