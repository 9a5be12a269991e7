import { ApolloLink } from '@apollo/client';
import { argumentsObjectFromField, getMainDefinition } from '@apollo/client/utilities/internal';
import { getRestClient, RestError } from 'app/_helpers/restClient';
import type { FieldNode } from 'graphql';
import { from } from 'rxjs';
import { checkFor200ErrorResponse, refusal } from './errorHandling';

type Values = Record<string, unknown>;

async function ask(field: FieldNode, variables: Values) {
  const directive = field.directives?.find(({ name }) => name.value === 'rest');
  if (!directive) throw new Error(`${field.name.value} has no REST route, unlike the fields beside it`);
  const { type, path, method } = argumentsObjectFromField(directive, variables) as Record<string, string>;
  const values = { ...argumentsObjectFromField(field, variables) } as Values;
  const address = String(path).replace(/\{args\.(\w+)\}/g, (_, name) =>
    encodeURIComponent(String(values[name])),
  );
  const client = getRestClient();
  const request =
    method === 'POST' ? client.post<Values>(address, values.input) : client.get<Values>(address);
  const res = await request.catch((error) => {
    throw error instanceof RestError && error.status < 500 ? refusal(error.message) : error;
  });
  checkFor200ErrorResponse({ res });
  return [field.alias?.value ?? field.name.value, { __typename: type, ...res }];
}

/** Answers documents whose fields name REST routes of the tenant's server. */
export const restLink = new ApolloLink(({ query, variables }) => {
  const fields = getMainDefinition(query).selectionSet.selections.filter((part) => part.kind === 'Field');
  const answers = fields
    .filter(({ name }) => name.value !== '__typename')
    .map((field) => ask(field, variables));
  return from(Promise.all(answers).then((entries) => ({ data: Object.fromEntries(entries) })));
});
