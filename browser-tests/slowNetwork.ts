import type { Page, WebSocketRoute } from '@playwright/test';

const PICTURE = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
);

export const FILES = [
  ...['menu.txt', 'prices.txt', 'map.txt'].map((name) => ({
    name,
    mimeType: 'text/plain',
    buffer: Buffer.from(name),
  })),
  ...['pier.png', 'boat.png'].map((name) => ({ name, mimeType: 'image/png', buffer: PICTURE })),
];

/** Delays every response by a random time and fails every fifth request, some of them after they reached the server. */
export async function slowNetwork(member: Page, longestDelay = 500) {
  let total = 0;
  await member.route(/graphql|attachments\.json/, async (route) => {
    total += 1;
    const place = total;
    await new Promise((resolve) => setTimeout(resolve, (longestDelay * (1 + 2 * (place % 3))) / 5));
    if (place % 10 === 5) return route.fulfill({ status: 500 });
    // The test may have ended by now.
    const response = await route.fetch().catch(() => undefined);
    if (!response) return;
    return place % 10 === 0 ? route.abort() : route.fulfill({ response });
  });
}

/** The next request to this URL reaches the server, but its response is lost. */
export const loseResponse = (member: Page, url: string) =>
  member.route(
    url,
    async (route) => {
      await route.fetch();
      await route.abort();
    },
    { times: 1 },
  );

/** Cuts the connection with the next publish mutation, until the returned function restores it. */
export async function cutConnection(member: Page, { hasArrived }: { hasArrived: boolean }) {
  let isBroken = false;
  const everything = /graphql\?op=/;
  await member.route(everything, async (route) => {
    const isPublishing = /op=Publish/.test(route.request().url());
    isBroken ||= isPublishing;
    if (isPublishing && hasArrived) await route.fetch();
    await (isBroken ? route.abort() : route.continue());
  });
  return () => member.unroute(everything);
}

/** The member's connection, which the test can cut and restore. Cutting it also stops live events. */
export async function connectionOf(member: Page) {
  const sockets = new Set<WebSocketRoute>();
  let isCut = false;
  await member.routeWebSocket('**/graphql', async (socket) => {
    if (isCut) return socket.close();
    sockets.add(socket);
    socket.connectToServer();
  });
  const set = async (cut: boolean) => {
    isCut = cut;
    await member.context().setOffline(cut);
    if (cut) for (const socket of sockets) await socket.close();
  };
  return { cut: () => set(true), mend: () => set(false) };
}
