/*
 * Answers a GraphQL document from REST routes, with one request for each top-level field. The link
 * starts all requests together and combines their results into one response, so a single failure
 * fails the whole operation. For each field, the directive and arguments give the URL, and the
 * base endpoint's transformer turns the response into data or throws.
 */
import { ApolloLink } from '@apollo/client';
import { argumentsObjectFromField, getMainDefinition } from '@apollo/client/utilities/internal';
import { getAuthHeaders, getMainDomain } from 'app/_helpers/auth';
import { mapValues } from 'es-toolkit';
import type { FieldNode } from 'graphql';
import { from } from 'rxjs';
import { restEndpoints } from './endpoints';
import { checkFor200ErrorResponse } from './errorHandling';

type Values = Record<string, unknown>;

/**
 * The auth headers are spread last, so they replace a caller's header of the same name.
 */
export const customFetch = (url: string, { headers, ...options }: RequestInit = {}) =>
  fetch(url, { ...options, headers: { ...headers, ...getAuthHeaders() } });

export const endpoints = mapValues(restEndpoints, ({ basePath, responseDataPath }) => ({
  uri: getMainDomain() + basePath,
  responseTransformer: async (response: Response) => {
    // Not a server error of GraphQL, so that `retryLink` retries it like a network error.
    if (response.status >= 500) throw new Error(`The server responded with status ${response.status}`);
    // A failure below 500 isn't parsed: a 404 becomes `{ error: 404 }` and goes through the same
    // check as an error sent with status 200.
    const res: Values = response.ok ? await response.json() : { error: response.status };
    checkFor200ErrorResponse({ res });
    return responseDataPath ? (res[responseDataPath] as Values) : res;
  },
}));

async function fetchField(field: FieldNode, variables: Values) {
  const directive = field.directives?.find(({ name }) => name.value === 'rest');
  if (!directive)
    throw new Error(`${field.name.value} needs a @rest directive, like the other fields of its document`);
  const { type, path, method } = argumentsObjectFromField(directive, variables) as Record<string, string>;
  const values = { ...argumentsObjectFromField(field, variables) } as Values;
  // With `id: 7`, "/rooms/{args.id}.json" becomes "/rooms/7.json". Encoding keeps a slash in a
  // value from adding a path segment.
  const route = String(path).replace(/\{args\.(\w+)\}/g, (_, name) =>
    encodeURIComponent(String(values[name])),
  );
  const { uri, responseTransformer } = endpoints.base;
  const body = method === 'POST' ? JSON.stringify(values.input) : undefined;
  const data = await responseTransformer(await customFetch(uri + route, { method, body }));
  // The alias comes first because the result must use the key that the document asks for.
  return [field.alias?.value ?? field.name.value, { __typename: type, ...data }];
}

/** Resolves documents whose fields map to REST routes of the tenant's server. */
export const restLink = new ApolloLink(({ query, variables }) => {
  const fields = getMainDefinition(query).selectionSet.selections.filter((part) => part.kind === 'Field');
  const responses = fields
    .filter(({ name }) => name.value !== '__typename')
    .map((field) => fetchField(field, variables));
  return from(Promise.all(responses).then((entries) => ({ data: Object.fromEntries(entries) })));
});
