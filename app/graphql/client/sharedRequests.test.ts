/*
 * Checks when identical queries share a request, using a server link that answers only when the
 * test says so. Requests are kept in order of arrival, and `respond` picks one by its index.
 */
import { ApolloClient, ApolloLink, gql, InMemoryCache } from '@apollo/client';
import { Subject } from 'rxjs';
import { expect, test } from 'vitest';
import { makeSharedRequests } from './sharedRequests';

const COUNT = gql('query Count { count }');
const ADD = gql('mutation Add { add }');

function slowClient() {
  const requests: Subject<{ data: Record<string, number> }>[] = [];
  const server = new ApolloLink(() => {
    const request = new Subject<{ data: Record<string, number> }>();
    requests.push(request);
    return request;
  });
  const { link, forget } = makeSharedRequests();
  // The client's own deduplication is off, so any sharing seen here comes from the link.
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    queryDeduplication: false,
    link: ApolloLink.from([link, server]),
  });
  return {
    forget,
    requests,
    count: async () => (await client.query({ query: COUNT, fetchPolicy: 'no-cache' })).data,
    add: () => client.mutate({ mutation: ADD }),
    respond: (request: number, data: Record<string, number>) => {
      requests[request]?.next({ data });
      requests[request]?.complete();
    },
  };
}

test('identical queries share one request until a mutation or a live event intervenes', async () => {
  const { requests, count, add, respond, forget } = slowClient();
  const asked = [count(), count()];
  expect(requests).toHaveLength(1);
  const added = add();
  respond(1, { add: 1 });
  await added;
  const afterwards = [count(), count()];
  // Request 0 is still unanswered, but the mutation, request 1, has ended its sharing. Both new
  // counts therefore share request 2.
  expect(requests).toHaveLength(3);
  // The newer request is answered first, to show that the late answer reaches only those who asked
  // before the mutation.
  respond(2, { count: 1 });
  respond(0, { count: 0 });
  expect(await Promise.all([...asked, ...afterwards])).toEqual(
    [0, 0, 1, 1].map((value) => ({ count: value })),
  );

  void count();
  // Without this call, the second count would join the fourth request and there would be no fifth.
  forget();
  void count();
  expect(requests).toHaveLength(5);
});
