import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Hono } from 'hono';

const FOLDER = join(import.meta.dirname, '../../sample/logos');

/** The last two are on the vendor's server, for phone apps that haven't chosen a tenant yet. */
const LOGOS = {
  '/logo.svg': 'harbour-pine',
  '/fullIcon/1/views': 'harbour-pine-icon',
  '/favicon.ico': 'harbour-pine-icon',
  '/images/taluvren-welcome.png': 'taluvren',
  '/images/morvane-os.png': 'morvane',
};

export function logoRoutes(app: Hono) {
  for (const [path, name] of Object.entries(LOGOS)) {
    const logo = readFileSync(join(FOLDER, `${name}.svg`), 'utf8');
    app.get(path, (context) => context.body(logo, 200, { 'Content-Type': 'image/svg+xml' }));
  }
}
