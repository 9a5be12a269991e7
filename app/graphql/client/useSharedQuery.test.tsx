/*
 * Mounts the hook three times on one client whose link fails the first request and answers the
 * later ones. The first component ends with the error, the second causes the retry, and the third
 * joins the second's watcher.
 */
import { ApolloClient, ApolloLink, gql, InMemoryCache, type TypedDocumentNode } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { of, throwError } from 'rxjs';
import { expect, test } from 'vitest';
import { renderHook } from 'vitest-browser-react';
import { useSharedQuery } from './useSharedQuery';

const TIDE: TypedDocumentNode<{ tide: string }, Record<string, never>> = gql('query Tide { tide }');

test('components share one response and its updates, and the next one that mounts retries after an error', async () => {
  let requests = 0;
  const server = new ApolloLink(() => {
    requests += 1;
    return requests === 1 ? throwError(() => new Error('Down')) : of({ data: { tide: 'low' } });
  });
  const client = new ApolloClient({ cache: new InMemoryCache(), link: server });
  const ask = async () =>
    (
      await renderHook(() => useSharedQuery(TIDE), {
        wrapper: ({ children }) => <ApolloProvider client={client}>{children}</ApolloProvider>,
      })
    ).result;

  const unlucky = await ask();
  await expect.poll(() => unlucky.current).toMatchObject({ loading: false, error: { message: 'Down' } });
  const others = [await ask(), await ask()];
  for (const { current } of others) expect(current).toMatchObject({ loading: false, data: { tide: 'low' } });
  // One failed request and one retry. A third would mean that the last component didn't reuse the
  // watcher of the one before.
  expect(requests).toBe(2);

  // Writes to the cache without a request, so both components can only learn of the new value
  // through their watcher.
  client.writeQuery({ query: TIDE, data: { tide: 'high' } });
  for (const other of others) await expect.poll(() => other.current.data).toEqual({ tide: 'high' });
});
