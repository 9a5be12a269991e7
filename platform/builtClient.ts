import type { RequestListener } from 'node:http';
import { getRequestListener } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { compress } from 'hono/compress';

/** Serves the client that `npm run build` wrote; every path of the app returns `index.html`. */
export function builtClient(folder = 'dist'): RequestListener {
  const app = new Hono();
  app.use(compress());
  app.use(serveStatic({ root: folder }));
  app.get('*', serveStatic({ root: folder, path: 'index.html' }));
  return getRequestListener(app.fetch);
}
