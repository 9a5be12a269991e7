import { randomBytes } from 'node:crypto';
import { mkdirSync, writeFileSync } from 'node:fs';
import { extname, join } from 'node:path';
import { serveStatic } from '@hono/node-server/serve-static';
import type { Context } from 'hono';

const SAMPLE_FILES = join(import.meta.dirname, 'sample', 'files');

/** Types that browsers may display. Anything else is sent as a download, since it could run scripts on this origin. */
const SHOWN = /^(image\/(png|jpeg|gif|webp)|video\/|audio\/|application\/pdf|text\/plain)/;

/** Stores the members' uploads in a folder next to the database. */
export function openFiles(folder: string) {
  return {
    /** Returns the name under which the file is stored. */
    async save(file: File) {
      mkdirSync(folder, { recursive: true });
      const extension = extname(file.name)
        .toLowerCase()
        .replace(/[^.a-z0-9]/g, '');
      const name = `${randomBytes(16).toString('hex')}${extension}`;
      writeFileSync(join(folder, name), new Uint8Array(await file.arrayBuffer()));
      return name;
    },

    /** Sends the file or the requested range of it. The caller has checked the member's rights. */
    async send(context: Context, name: string) {
      const [fileName, inSample] = name.split('sample/');
      const path = inSample ? join(SAMPLE_FILES, inSample) : join(folder, fileName ?? '');
      const response = await serveStatic({ path })(context, async () => {});
      if (!response) return context.text('File not found.', 404);
      response.headers.set('Accept-Ranges', 'bytes');
      response.headers.set('X-Content-Type-Options', 'nosniff');
      response.headers.set('Cache-Control', 'private, max-age=3600');
      const type = response.headers.get('Content-Type') ?? '';
      if (!SHOWN.test(type)) response.headers.set('Content-Disposition', 'attachment');
      return response;
    },
  };
}

export type Files = ReturnType<typeof openFiles>;
