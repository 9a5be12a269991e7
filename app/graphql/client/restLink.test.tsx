/*
 * Runs documents through a signed-in client to check the two kinds of field that GraphQL servers
 * don't answer: those mapped to REST routes, including a refused one, and those resolved locally.
 */
import { gql } from '@apollo/client';
import { resolvers } from 'app/graphql/local';
import { test } from 'app/testing/organisation';
import { expect, vi } from 'vitest';

test('a document can query REST routes, and rejects with a general message if the route returns an error', async ({
  organisation,
}) => {
  const { client } = await organisation.signIn('ines');
  const ask = (field: string) => client.query<{ answer: object }>({ query: gql(`query Ask { ${field} }`) });
  const { data } = await ask('answer @rest(type: "Settings", path: "/app_settings.json") { app_settings }');
  expect(data?.answer).toMatchObject({ app_settings: { app_name: expect.any(String) } });

  // `Response.json` sets status 200, so only the `error` key in the body can cause the rejection.
  // The mock replaces just the next fetch.
  vi.spyOn(window, 'fetch').mockResolvedValueOnce(Response.json({ error: 'No' }));
  const refused = ask('answer @rest(type: "Settings", path: "/refused.json") { id }');
  await expect(refused).rejects.toThrow('An error occurred while making this request');
});

test('a document can query fields that the client resolves', async ({ organisation }) => {
  const { client } = await organisation.signIn('ines');
  // Assigned after sign-in, so this passes only if the client looks up `Query` on this object when
  // the query runs.
  resolvers.Query = { getErrors: () => [{ __typename: 'NetworkError', message: 'No line' }] };
  const { data } = await client.query({ query: gql('query Ask { getErrors @client { message } }') });
  expect(data).toMatchObject({ getErrors: [{ message: 'No line' }] });
});
