import { once } from 'node:events';
import { createServer, type RequestListener } from 'node:http';
import type { AddressInfo } from 'node:net';
import { dirname, join } from 'node:path';
import { getRequestListener, type HttpBindings } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import { useServer as serveSubscriptions } from 'graphql-ws/use/ws';
import { Hono } from 'hono';
import { compress } from 'hono/compress';
import { cors } from 'hono/cors';
import { WebSocketServer } from 'ws';
import type { Platform } from './context';
import { openDatabase } from './database';
import { domains } from './domains';
import { Presence } from './domains/members/presence';
import { keysOf, switchedBy, viewerOf } from './domains/members/sessions';
import { Events } from './events';
import { openFiles } from './files';
import { executeRequest, prepare } from './graphql';
import { serveHtmlIframe } from './htmlIframe';
import { serveHybridShell } from './hybridShell';
import { serveMails } from './mails';
import { fillWithSample } from './sample';

interface Options {
  /** The database file; created with the sample organization if it doesn't exist. */
  file: string;
  port: number;
  /**
   * The hostname under which other devices reach the platform. Without it, the platform listens on this machine only.
   */
  host?: string;
  /** Serves the client on every path that isn't a route of the platform. */
  client: RequestListener;
}

/** Runs one tenant's platform until it is closed. */
export async function startPlatform({ file, port, host, client }: Options) {
  const database = openDatabase(file, fillWithSample);
  const server = createServer().listen(port, host ?? '127.0.0.1');
  await once(server, 'listening');
  const appOrigin = `http://${host ?? 'localhost'}:${(server.address() as AddressInfo).port}`;
  const events = new Events();
  const files = openFiles(join(dirname(file), 'files'));
  const platform: Platform = { database, events, files, presence: new Presence(events), appOrigin };

  const app = new Hono<{ Bindings: HttpBindings }>();
  // The phone app's pages are loaded from the device, so its requests are cross-origin. Session keys are sent in
  // headers.
  app.options('*', cors());
  app.use((context, next) => {
    // Set on the raw response: Hono would send a response again that the Vite middleware has sent already.
    context.env.outgoing.setHeader('Access-Control-Allow-Origin', '*');
    return next();
  });
  // A tenant's server compresses these too, which matters on slow connections.
  app.use('/graphql/*', compress());
  app.use('/app_settings.json', compress());
  app.post('/graphql/graphql', async (context) => {
    const result = await executeRequest(platform, context.req.header(), await context.req.json());
    // Absolute URLs, since the phone app loads its pages from the device.
    const { origin } = new URL(context.req.url);
    const text = JSON.stringify(result).replaceAll('"/pictures/', `"${origin}/pictures/`);
    return context.body(text, 200, { 'Content-Type': 'application/json' });
  });
  serveHybridShell(app as unknown as Hono);
  serveMails(app as unknown as Hono, platform);
  serveHtmlIframe(app as unknown as Hono);
  for (const domain of domains) domain.routes?.(app as unknown as Hono, platform);
  app.notFound((context) => {
    client(context.env.incoming as never, context.env.outgoing as never);
    return RESPONSE_ALREADY_SENT;
  });

  server.on('request', getRequestListener(app.fetch));
  const sockets = new WebSocketServer({ server, path: '/graphql' });
  const subscriptions = serveSubscriptions(
    {
      onConnect: ({ connectionParams, extra: { socket } }) => {
        const headers = connectionParams ?? {};
        const viewer = () => viewerOf(database, headers);
        const member = viewer();
        if (!member) return;
        const leave = platform.presence.connect({
          memberId: member.id,
          administratorId: switchedBy(database, keysOf(headers)),
          isSignedIn: () => viewer() !== undefined,
          close: () => socket.terminate(),
        });
        socket.once('close', leave);
      },
      onSubscribe: ({ connectionParams }, _id, request) => prepare(platform, connectionParams ?? {}, request),
    },
    sockets,
  );

  return {
    ...platform,
    async close() {
      await subscriptions.dispose();
      platform.presence.close();
      server.closeAllConnections();
      await new Promise((closed) => server.close(closed));
      database.close();
    },
  };
}
