/*
 * Checks how the list of posts and an open post cope with lost requests, refused answers, failed
 * images and broken live connections. The tests publish through a colleague, interfere with the
 * page's HTTP or WebSocket traffic, and wait for the page to recover without a reload.
 * `loseAnswers` supplies repeated request failures to two of them. Interference is added after the
 * page has loaded when the first load should succeed, and before it when the connection itself is
 * under test.
 */
import type { Page, WebSocketRoute } from '@playwright/test';
import { colleague, comment, expect, test } from './fixtures';
import { connectionOf } from './slowNetwork';

/** The first two responses to each request get lost. */
async function loseAnswers(member: Page) {
  // Requests are told apart by their whole body, so the same operation with other variables has
  // its own count. The current request is added before counting: the first and second give 1 and 2
  // and are aborted, the third gives 3 and goes through.
  const asked: string[] = [];
  await member.route('**/graphql?op=*', async (route) => {
    const question = String(route.request().postData());
    asked.push(question);
    const isLost = asked.filter((other) => other === question).length <= 2;
    await (isLost ? route.abort() : route.continue());
  });
}

test.use({ allowedConsoleMessages: [/Failed to load resource/] });

test('a post that failed to load shows an error and recovers', async ({ signIn, platform }) => {
  const ines = await signIn('ines');
  await colleague(platform, 'tomas').publish('The boat is in');
  await ines.goto('/');
  await loseAnswers(ines);
  await ines.getByRole('link', { name: 'The boat is in' }).click();
  const retry = ines.getByRole('article').getByRole('button', { name: 'Try again' });
  // Several parts of the post may offer a retry, hence the first one. Nobody clicks it: the
  // buttons must disappear because the page asks again by itself, so the error has to be seen
  // before waiting for them to go.
  await expect(retry.first()).toBeVisible();
  await expect(retry).toHaveCount(0);
  await expect(ines.getByRole('article').getByRole('heading', { name: 'The boat is in' })).toBeVisible();
});

test('a post shows its number of readers once it is known, and their names on request', async ({
  signIn,
  platform,
}) => {
  const ines = await signIn('ines');
  const postId = await colleague(platform, 'tomas').publish('The boat is in');
  // Marks the post as read for every member except the one looking at it, which gives a count in
  // the sixties for the later checks.
  platform.database.run(
    "INSERT INTO post_marks SELECT ?, id, 'read', 1 FROM members WHERE username <> 'ines'",
    postId,
  );
  const names: string[] = [];
  // The end anchor separates the request for names from the one for their number. Without it, the
  // count request would be recorded too and the empty list expected below would fail.
  ines.on('request', (request) => names.push(...(request.url().match(/op=GetPostViews$/) ?? [])));
  const asksForNumber = '**/graphql?op=GetPostViewsCount';
  const refuse = () =>
    ines.route(asksForNumber, (route) => route.fulfill({ json: { errors: [{ message: 'Busy' }] } }));
  const open = () => ines.getByRole('link', { name: 'The boat is in' }).click();
  const views = ines.getByRole('article').getByRole('button', { name: /^(Views|Read by)/ });

  await refuse();
  await ines.goto('/');
  await open();
  // The name must match in full, so a failed count shows the plain label with no number.
  await expect(views).toHaveAccessibleName('Views');
  await ines.goBack();
  await ines.unroute(asksForNumber);
  await open();
  await expect(views).toHaveAccessibleName(/Read by 6\d members/);
  await ines.goBack();
  await refuse();
  // Waiting starts together with the click, so a quick response can't be missed. The refusal has
  // then arrived before the check that the earlier number is still shown.
  await Promise.all([ines.waitForResponse(asksForNumber), open()]);
  await expect(views).toHaveAccessibleName(/Read by 6\d members/);
  expect(names).toEqual([]);

  await views.click();
  await expect(ines.getByRole('listitem').filter({ hasText: 'Adaeze Okafor' })).toBeVisible();
});

test('an image that failed to load is retried', async ({ signIn }) => {
  const ines = await signIn('ines');
  const asked = new Set<string>();
  await ines.route('**/*', async (route) => {
    const address = route.request().url();
    const isLost = route.request().resourceType() === 'image' && !asked.has(address);
    asked.add(address);
    // Falling back, unlike continuing, leaves the request to any other route handlers that apply.
    // The first request for an image address is aborted and a repeat passes.
    await (isLost ? route.abort() : route.fallback());
  });
  await ines.goto('/');
  const portrait = ines.getByRole('list', { name: 'Posts' }).getByTitle('Dagny Solberg');
  // A broken image is still an element on the page but has a natural width of 0, so checking
  // visibility wouldn't prove that it loaded.
  await expect
    .poll(() => portrait.evaluate((image: HTMLImageElement) => image.naturalWidth))
    .toBeGreaterThan(0);
});

test('the open list and thread refetch after a lost connection', async ({ signIn, platform }) => {
  const [ines, greta] = [await signIn('ines'), await signIn('greta')];
  const line = await connectionOf(ines);
  const { publish } = colleague(platform, 'tomas');

  await ines.goto('/');
  await publish('The boat is in');
  await ines.getByRole('link', { name: 'The boat is in' }).click();
  await expect(ines.getByRole('heading', { name: 'The boat is in' })).toBeVisible();
  await greta.goto(ines.url());
  await comment(greta, 'Seen from the pier');
  // Shows that live updates work before the connection is cut, so a comment missing later can be
  // put down to the cut.
  await expect(ines.getByText('Seen from the pier')).toBeVisible();

  await line.cut();
  await comment(greta, 'While you were away');
  await publish('The boat has left');
  // Once the other member sees the new post, its event has gone out. Only then does the missing
  // comment on the cut-off page mean something.
  await expect(greta.getByRole('link', { name: 'The boat has left' })).toBeVisible();
  await expect(ines.getByText('While you were away')).toBeHidden();

  // Set up before the connection returns, so the refetch has to survive two failures per request
  // as well.
  await loseAnswers(ines);
  await line.mend();
  await expect(ines.getByText('While you were away')).toBeVisible();
  await expect(ines.getByRole('link', { name: 'The boat has left' })).toBeVisible();
});

test('live events arrive after a late connection or one that died silently', async ({ signIn, platform }) => {
  const ines = await signIn('ines');
  // Installed before the page loads, so that its timers run on the controlled clock and long waits
  // take no real time.
  await ines.clock.install();
  const { publish } = colleague(platform, 'tomas');
  let connect = () => {};
  const isLate = new Promise<void>((resolve) => {
    connect = resolve;
  });
  let dead: WebSocketRoute | undefined;
  let newest: WebSocketRoute | undefined;
  // Nothing is forwarded until the connection is released. Every message compares its own socket
  // with the dead one, so a connection marked dead stays open but silent in both directions, while
  // a replacement made later works normally.
  await ines.routeWebSocket('**/graphql', async (socket) => {
    await isLate;
    newest = socket;
    const server = socket.connectToServer();
    socket.onMessage((message) => socket !== dead && server.send(message));
    server.onMessage((message) => socket !== dead && socket.send(message));
  });

  await ines.goto('/');
  await expect(ines.getByRole('list', { name: 'Posts' })).toBeVisible();
  await publish('The boat is in');
  await ines.clock.fastForward(2000);
  connect();
  await expect(ines.getByRole('link', { name: 'The boat is in' })).toBeVisible();

  // Requests caused by the first event must not be what loads the second one.
  for (const pause of [3000, 3000]) await ines.clock.fastForward(pause);
  await ines.waitForLoadState('networkidle');
  // Marked dead after the network has gone quiet, so no pending refetch can bring in the second
  // post.
  dead = newest;
  await publish('The boat has left');
  await ines.clock.fastForward(16_000);
  // Fast-forwarding fires a due timer at most once. A timer started as a result of the first jump
  // needs this second one to run.
  await ines.clock.fastForward(6000);
  await expect(ines.getByRole('link', { name: 'The boat has left' })).toBeVisible();
});
