/*
 * Builds the GraphQL API from the resolvers of the domains and runs operations against it. On
 * loading, the resolvers are merged into one map for each kind of operation and compared with the
 * schema, so a mismatch stops the program from starting. For each request, prepare identifies the
 * member, then parses and validates the query; executeRequest runs the result or reports its
 * errors.
 */
import { type ExecutionArgs, execute, GraphQLError, type GraphQLSchema, parse, validate } from 'graphql';
import { type Context, type Platform, unauthenticated } from './context';
import { domains } from './domains';
import { viewerOf } from './domains/members/sessions';
import { mapEvents } from './events';
import { readSchema } from './schema';

/**
 * Typing the arguments as `never` lets resolvers with different argument types share one record.
 */
type Fields = Record<string, (args: never, context: Context) => unknown>;

/** Wraps each event in an object with the name of its subscription field, as GraphQL expects. */
function underFieldName(
  subscriptions: Record<string, (args: never, context: Context) => AsyncIterable<unknown>>,
) {
  return Object.fromEntries(
    Object.entries(subscriptions).map(([field, listen]) => [
      field,
      (args: never, context: Context) => mapEvents(listen(args, context), (value) => ({ [field]: value })),
    ]),
  );
}

const queries: Fields = Object.assign({}, ...domains.map((domain) => domain.queries));
const mutations: Fields = Object.assign({}, ...domains.map((domain) => domain.mutations));
/**
 * A domain without subscriptions contributes undefined, which Object.assign skips.
 */
const subscriptions: Fields = underFieldName(
  Object.assign({}, ...domains.map((domain) => domain.subscriptions)),
);

/** Checks that every root field has a resolver. Without one, it would return null and look like an empty result. */
function checkResolvers(schema: GraphQLSchema) {
  // Types and resolvers are paired by index below, so both lists must keep the same order.
  const types = [schema.getQueryType(), schema.getMutationType(), schema.getSubscriptionType()];
  const resolvers = [queries, mutations, subscriptions];
  types.forEach((type, index) => {
    const fields = Object.keys(type?.getFields() ?? {}).filter((field) => field !== 'nothing');
    const names = Object.keys(resolvers[index] ?? {});
    // Catches differences in both directions: fields a and b against resolvers b and c leave a and
    // c.
    const odd = [...fields, ...names].filter((field) => !fields.includes(field) || !names.includes(field));
    if (odd.length > 0) throw new Error(`${type?.name}: schema and resolvers differ in ${odd.join(', ')}`);
  });
}

const schema = readSchema();
checkResolvers(schema);

interface Request {
  query?: string;
  operationName?: string | null;
  variables?: Record<string, unknown> | null;
}

/** Returns what to execute for an operation, or its validation errors. */
export function prepare(
  platform: Platform,
  headers: Record<string, unknown>,
  { query = '', operationName, variables }: Request,
): ExecutionArgs | readonly GraphQLError[] {
  const viewer = viewerOf(platform.database, headers);
  // Stops before the query is even parsed, so every operation needs a signed-in member.
  if (!viewer) return [unauthenticated()];
  let document: ReturnType<typeof parse>;
  try {
    document = parse(query);
  } catch (error) {
    return [error instanceof GraphQLError ? error : new GraphQLError('The request can’t be read.')];
  }
  const errors = validate(schema, document);
  if (errors.length > 0) return errors;
  const context: Context = { ...platform, viewer, userAgent: String(headers['user-agent'] ?? '') };
  const isSubscription = document.definitions.some(
    (definition) => definition.kind === 'OperationDefinition' && definition.operation === 'subscription',
  );
  // The default resolver of graphql-js calls a function that it finds on the root value with the
  // arguments and the context, so the merged maps can serve as the root directly.
  return {
    schema,
    document,
    operationName,
    variableValues: variables,
    contextValue: context,
    rootValue: isSubscription ? subscriptions : { ...queries, ...mutations },
  };
}

/** Executes a query or mutation sent over HTTP. */
export async function executeRequest(...request: Parameters<typeof prepare>) {
  const prepared = prepare(...request);
  // Only execution arguments have a `schema` key; the other result is an array of errors.
  return 'schema' in prepared ? execute(prepared) : { errors: prepared.map((error) => error.toJSON()) };
}
