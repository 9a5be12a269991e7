/** `npm start`: starts the platform with its sample organization, and the client with live reload. */
import { join } from 'node:path';
import { createServer as createClient } from 'vite';
import { keepOnline } from './sample/online';
import { SAMPLE_PASSWORD, SAMPLE_SIGN_INS } from './sample/people';
import { startPlatform } from './server';

const ROOT = join(import.meta.dirname, '..');

const port = Number(process.env.PORT ?? 4100);
const host = process.env.PLATFORM_HOST;
// The platform also stands in for the vendor's servers.
const vendorHost = `http://${host ?? 'localhost'}:${port}`;
process.env.VITE_PLUGIN_HOST ??= vendorHost;
process.env.VITE_DOCUMENTATION_URL ??= `${vendorHost}/documentation`;
process.env.VITE_HELP_DESK_URL ??= `${vendorHost}/support/tickets/new`;

// Each instance has its own socket for live reload, so that several can run side by side.
const client = await createClient({
  root: ROOT,
  server: {
    middlewareMode: true,
    hmr: { port: port + 10000, host: host ?? 'localhost' },
    // Only the client's sources: by default Vite would serve the whole folder, including the database and uploaded
    // files.
    fs: { allow: ['index.html', 'app', '__generated__', 'node_modules', '.data/vite'] },
  },
});
const { appOrigin, database, presence } = await startPlatform({
  file: process.env.PLATFORM_DATABASE ?? join(ROOT, '.data', 'organisation.db'),
  port,
  host,
  client: client.middlewares,
}).catch(({ code, message }: NodeJS.ErrnoException) => {
  const isTaken = code === 'EADDRINUSE';
  console.error(isTaken ? `Port ${port} is in use. Choose another: PORT=${port + 1} npm start` : message);
  process.exit(1);
});

keepOnline(database, presence);

console.log(`\n  The app is at ${appOrigin}\n\n  Sign in with the password "${SAMPLE_PASSWORD}" as`);
for (const { username, role } of SAMPLE_SIGN_INS) console.log(`    ${username.padEnd(10)} ${role}`);
