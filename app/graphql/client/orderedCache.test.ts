/*
 * Tests the cache together with its link by choosing the order in which responses arrive.
 * `slowClient` holds back each request until a test answers or refuses it by number, counted from
 * 0 in the order of sending, so the order of the calls in a test decides which number means what.
 * `shown` turns the cached list into a short string such as '1 2! 3', where '!' marks a liked row.
 * Each test makes its own client, so neither cached data nor numbers carry over.
 */
import { ApolloClient, ApolloLink, gql, type OperationVariables } from '@apollo/client';
import { Subject } from 'rxjs';
import { expect, test } from 'vitest';
import { changeInOrder, OrderedCache } from './orderedCache';
import { markRefreshes, pagedList } from './pagedList';
import { refreshList } from './refreshList';

const GET_THINGS = gql(
  'query GetThings($input: Input) { getThings(input: $input) { things { id liked } cursor { page lastId } } }',
);
const LIKE = gql('mutation Like { like { id liked } }');

type Answer = Record<string, unknown>;

/** A client whose responses arrive when the test sends them, in any order. */
function slowClient() {
  const cache = new OrderedCache({ typePolicies: { Query: { fields: { getThings: pagedList('things') } } } });
  const underway: Subject<{ data: Answer }>[] = [];
  const server = new ApolloLink(() => {
    const request = new Subject<{ data: Answer }>();
    underway.push(request);
    return request;
  });
  // Responses travel back through the links in reverse, so `markRefreshes` adds its mark before
  // `cache.link` records the response, and a refresh that is written again is still merged as a
  // refresh. With deduplication on, equal queries in flight could share a request, and the numbers
  // would no longer match.
  const client = new ApolloClient({
    cache,
    queryDeduplication: false,
    link: ApolloLink.from([cache.link, markRefreshes, server]),
  });
  return {
    client,
    // Emits and completes synchronously. The completion makes the cache's link take the request
    // off those in flight, so that updates kept for its sake can be dropped.
    respond: (request: number, data: Answer) => {
      underway[request]?.next({ data });
      underway[request]?.complete();
    },
    countRequests: () => underway.length,
    refuse: (request: number) => underway[request]?.error(new Error('Refused')),
  };
}

const thing = (id: number, liked = false) => ({ __typename: 'Thing', id, liked });

/**
 * `page` is 1 throughout, so `lastId` alone tells cursors apart. `hasMore` is left out, so the
 * merge doesn't take a page for the last one: it checks for `false`.
 */
function page(ids: readonly number[]) {
  const lastId = ids.at(-1);
  const things = ids.map((id) => thing(id));
  return {
    getThings: {
      __typename: 'Things',
      things,
      cursor: { __typename: 'Cursor', page: 1, lastId },
    },
  };
}

function load(client: ApolloClient, input: OperationVariables) {
  return client.query({ query: GET_THINGS, variables: { input }, fetchPolicy: 'network-only' });
}

/**
 * With `withGuesses`, the read includes optimistic layers. The result is undefined while the list
 * isn't in the cache.
 */
function shown(client: ApolloClient, withGuesses = false) {
  const list = { query: GET_THINGS, variables: { input: {} } };
  const data = client.readQuery<ReturnType<typeof page>>(list, withGuesses);
  return data?.getThings.things
    .map(({ id, liked }: { id: number; liked: boolean }) => (liked ? `${id}!` : `${id}`))
    .join(' ');
}

test("a mutation's result survives the late response of an earlier query", async () => {
  const { client, respond } = slowClient();
  const list = load(client, {});
  const like = client.mutate({ mutation: LIKE });
  respond(1, { like: thing(2, true) });
  await like;
  // The query was sent at time 1, the mutation at 2, and the mutation's result was noted at 3. As
  // 3 > 1, the like is written again on top of this page, in which row 2 has none.
  respond(0, page([1, 2, 3]));
  await list;
  expect(shown(client)).toBe('1 2! 3');
});

test('an optimistic update is rolled back when the server rejects the mutation', async () => {
  const { client, respond, refuse } = slowClient();
  const list = load(client, {});
  respond(0, page([1, 2]));
  await list;
  const like = client.mutate({ mutation: LIKE, optimisticResponse: { like: thing(2, true) } });
  expect([shown(client, true), shown(client)]).toEqual(['1 2!', '1 2']);
  refuse(1);
  await expect(like).rejects.toThrow('Refused');
  expect([shown(client, true), shown(client)]).toEqual(['1 2', '1 2']);
});

const menu = gql('query Menu { menu }');

/**
 * Each response replaces the whole menu, so the result shows which write came last.
 * `changeInOrder` notes the write with the time its mutation was sent. A direct write couldn't be
 * repeated and would be lost under a late response.
 */
function star(client: ApolloClient) {
  return client.mutate<{ star: string }>({
    mutation: gql('mutation Star { star }'),
    update: (cache, { data }) =>
      changeInOrder(cache, (latest) => latest.writeQuery({ query: menu, data: { menu: data?.star } })),
  });
}

test('the mutation that was sent last wins, whichever response arrives first', async () => {
  const { client, respond } = slowClient();
  const stars = [star(client), star(client), star(client)];
  const late = client.query({ query: menu, fetchPolicy: 'network-only' });
  for (const [request, starred] of [
    [1, 'A B'],
    [0, 'A'],
    [2, 'A B C'],
  ] as const) {
    respond(request, { star: starred });
    await stars[request];
    // When 'A' arrives second, the update from request 1 is written again on top because it was
    // sent later, so the menu stays 'A B'.
    expect(client.readQuery({ query: menu })).toEqual({ menu: starred === 'A' ? 'A B' : starred });
  }
  // The query was sent after the mutations, but their results arrived while it was in flight and
  // count as newer. They are written over its response in order, and the query returns the
  // outcome.
  respond(3, { menu: '' });
  expect((await late).data).toEqual({ menu: 'A B C' });
});

test('fields that mutations changed out of order are refetched', async () => {
  const { client, respond, countRequests } = slowClient();
  client.writeQuery({ query: menu, data: { menu: '' } });
  // The menu is already cached, so this sends no request, and the mutations get numbers 0 and 1.
  // The subscription keeps the query active, which it must be to get refetched.
  const drawing = client.watchQuery({ query: menu }).subscribe(() => undefined);
  const stars = [star(client), star(client)];
  respond(1, { star: 'B' });
  await stars[1];
  // The server applied these mutations in reverse. Writing 'B' again over 'A B' changes the
  // watched menu, and that triggers request 2.
  respond(0, { star: 'A B' });
  await stars[0];
  expect(countRequests()).toBe(3);
  respond(2, { menu: 'A B' });
  await expect.poll(() => client.readQuery({ query: menu })).toEqual({ menu: 'A B' });
  drawing.unsubscribe();
});

test("a pending mutation that changes nothing doesn't restore old data when it resolves", async () => {
  const { client, respond } = slowClient();
  // Without `changesNothing`, this would count as a mutation sent before `star`, and its late
  // response would make the cache write 'A' again over 'renamed'.
  const ping = client.mutate({ mutation: gql('mutation Ping { ping }'), context: { changesNothing: true } });
  const own = star(client);
  respond(1, { star: 'A' });
  await own;
  const reload = client.query({ query: menu, fetchPolicy: 'network-only' });
  respond(2, { menu: 'renamed' });
  await reload;
  respond(0, { ping: true });
  await ping;
  expect(client.readQuery({ query: menu })).toEqual({ menu: 'renamed' });
});

test("a mutation's result survives the late responses of two earlier queries", async () => {
  const { client, respond } = slowClient();
  const first = load(client, { room: 1 });
  const second = load(client, {});
  const like = client.mutate({ mutation: LIKE });
  respond(2, { like: thing(2, true) });
  await like;
  respond(1, page([1, 2]));
  await second;
  // By now the newer updates include the second query's response as well as the like. Both lists
  // share the record of row 2, so this page resets its like until the repeated update restores it.
  respond(0, page([2, 3]));
  await first;
  expect(shown(client)).toBe('1 2!');
});

test("cache changes of a rejected optimistic update don't return with a late response", async () => {
  const { client, respond, refuse } = slowClient();
  const list = load(client, {});
  // The update function runs here while the cache is writing an optimistic update, so its change
  // isn't noted. Otherwise it would be repeated after the late page, and row 3 would show as '3!'.
  const like = client.mutate({
    mutation: LIKE,
    optimisticResponse: { like: thing(2, true) },
    update: (cache) =>
      changeInOrder(cache, (latest) => latest.modify({ id: 'Thing:3', fields: { liked: () => true } })),
  });
  refuse(1);
  await expect(like).rejects.toThrow('Refused');
  respond(0, page([1, 2, 3]));
  await list;
  expect(shown(client)).toBe('1 2 3');
});

test('the later of two queries wins, however late the earlier response arrives', async () => {
  const { client, respond } = slowClient();
  const start = load(client, {});
  respond(0, page([3, 2, 1]));
  await start;
  const older = refreshList(client, GET_THINGS, { input: {} });
  const newer = load(client, {});
  respond(2, page([5, 4, 3]));
  await newer;
  // The newer query's response is written again over this one. As a first page without the refresh
  // mark, it restarts the list and leaves exactly 5 4 3.
  respond(1, page([4, 3, 2]));
  await older;
  expect(shown(client)).toBe('5 4 3');
});

test('a further page is dropped if the list has restarted since it was requested', async () => {
  const { client, respond } = slowClient();
  const start = load(client, {});
  respond(0, page([3, 2]));
  await start;
  const more = load(client, { cursor: { page: 1, lastId: 2 } });
  const anew = load(client, {});
  respond(2, page([5, 4]));
  await anew;
  // Neither 2 nor 1 is in the restarted list, so the merge finds nowhere to attach this page and
  // keeps the existing rows.
  respond(1, page([2, 1]));
  await more;
  expect(shown(client)).toBe('5 4');
});

test("a query in flight isn't refetched when something else changes the cache", async () => {
  const { client, respond, countRequests } = slowClient();
  const thread = client.watchQuery({
    query: gql('query Thread { thread }'),
    fetchPolicy: 'cache-and-network',
  });
  const drawn: unknown[] = [];
  const drawing = thread.subscribe(({ data }) => drawn.push(data));
  client.writeQuery({ query: gql('query Other { other }'), data: { other: 1 } });
  // Leaves time for an unwanted refetch to show up in the count.
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(countRequests()).toBe(1);
  respond(0, { thread: 'text' });
  await expect.poll(() => drawn.at(-1)).toEqual({ thread: 'text' });
  drawing.unsubscribe();
});

test('queries still update after the cache has dropped its memoized results', async () => {
  const { client, respond } = slowClient();
  const list = load(client, {});
  respond(0, page([1, 2]));
  await list;
  const drawn: unknown[] = [];
  const drawing = client
    .watchQuery({ query: GET_THINGS, variables: { input: {} } })
    .subscribe(({ data }) => drawn.push(data));
  // The watch must survive this: the unrelated write below causes no new result, but the like
  // causes a second one.
  (client.cache as OrderedCache).clearMemoizedResults();
  client.writeQuery({ query: menu, data: { menu: 'A' } });
  expect(drawn).toHaveLength(1);
  const like = client.mutate({ mutation: LIKE });
  respond(1, { like: thing(2, true) });
  await like;
  expect(shown(client)).toBe('1 2!');
  expect(drawn).toHaveLength(2);
  drawing.unsubscribe();
});
