/*
 * Checks that a first load and a later refresh of the same list send identical request bodies.
 */
import { GET_POST_LIST, PostListType, postListInput } from 'app/graphql/hooks/posts/query/usePostList';
import { test } from 'app/testing/organisation';
import { expect, vi } from 'vitest';
import { refreshList } from './refreshList';

test('refreshing a list reuses the variables of its first request', async ({ organisation }) => {
  const { client } = await organisation.signIn('ines');
  const variables = { input: postListInput({ type: PostListType.home }) };
  const fetch = vi.spyOn(window, 'fetch');
  await client.query({ query: GET_POST_LIST, variables });
  expect(await refreshList(client, GET_POST_LIST, variables)).toBeDefined();
  // Calls are recorded in order, so the query's body comes first and the refresh's second.
  const [first, refresh] = fetch.mock.calls.map(([, request]) => request?.body);
  expect(refresh).toBe(first);
});
