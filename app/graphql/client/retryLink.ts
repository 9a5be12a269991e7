import { ApolloLink, CombinedGraphQLErrors, type ObservableQuery } from '@apollo/client';
import type { OperationName } from '__generated__/operations';
import { isLoggedIn } from 'app/_helpers/auth';
import { backoff, UNREACHABLE } from 'app/_helpers/retry';
import { OperationTypeNode } from 'graphql';
import { catchError, defer, retry, tap, throwError } from 'rxjs';
import { isSessionOver } from './errorHandling';
import { REFRESH } from './pagedList';

/**
 * The app shell can't render without these. A busy server may reject them for a moment, so they are retried after a
 * server error, too.
 */
const NEEDED: ReadonlySet<string> = new Set<OperationName>([
  'GetAllMyUnreadNotifications',
  'GetChatMembers',
  'GetClientSettings',
  'GetCountForRoom',
  'GetManagers',
  'GetMyMenu',
  'GetMySettings',
  'GetPlugins',
  'GetRooms',
  'GetShowHideSettings',
  'getOnlineUsers',
]);

/** After this many rejections, which take some minutes, the error is final. */
const MAX_REJECTIONS = 12;

/** A failure that is worth a retry: a network error, or a rejection of one of the `NEEDED` queries. */
class RetriableError extends Error {
  readonly isRejection: boolean;

  constructor(cause: unknown) {
    const isRejection = CombinedGraphQLErrors.is(cause);
    super(isRejection ? cause.message : UNREACHABLE, { cause });
    this.isRejection = isRejection;
  }
}

/**
 * Context for a query that refreshes what is already on screen: nobody is waiting, so it is retried until it
 * succeeds.
 */
export const RETRY_UNTIL_SUCCESS = { tries: Number.POSITIVE_INFINITY };

/**
 * Context for a mutation that the server can safely receive twice. It is retried once before its optimistic update is
 * rolled back.
 */
export const IDEMPOTENT = { tries: 2 };

/**
 * Retries failed requests. The first failure of a query is silent. After the second the screen shows the error, and
 * recovers by itself once a later retry succeeds. Subscriptions are retried until they connect, mutations only with
 * `IDEMPOTENT`.
 */
export const retryLink = new ApolloLink((operation, forward) => {
  const { operationType, operationName = '' } = operation;
  const isQuery = operationType === OperationTypeNode.QUERY;
  const isSubscription = operationType === OperationTypeNode.SUBSCRIPTION;
  const isNeeded = isSubscription || NEEDED.has(operationName);
  const isFinal = (error: unknown) => CombinedGraphQLErrors.is(error) && (!isNeeded || isSessionOver(error));
  const responses = defer(() => forward(operation)).pipe(
    tap((response) => {
      if (isQuery && isNeeded && response.errors) throw new CombinedGraphQLErrors(response);
    }),
    catchError((error) => throwError(() => (isFinal(error) ? error : new RetriableError(error)))),
  );
  const { tries = isSubscription ? Number.POSITIVE_INFINITY : isQuery ? 2 : 1 } = operation.getContext();
  const repeated = responses.pipe(
    retry({
      count: tries - 1,
      resetOnSuccess: true,
      delay: (error, failures) =>
        isRetriable(error, failures) ? backoff(failures) : throwError(() => error),
    }),
  );
  if (!isQuery) return repeated;
  return repeated.pipe(
    tap({ error: () => window.setTimeout(() => recoverScreens(operation.client.getObservableQueries())) }),
  );
});

/** Without a session every retry would be rejected. */
const isRetriable = (error: unknown, failures = 0) =>
  error instanceof RetriableError && isLoggedIn() && !(error.isRejection && failures >= MAX_REJECTIONS);

/** Queries that are being retried. One that the server keeps rejecting stays here, so that it isn't retried again. */
const recovering = new WeakSet<ObservableQuery>();

function recoverScreens(queries: Iterable<ObservableQuery>) {
  for (const query of queries) {
    if (!isBroken(query) || recovering.has(query)) continue;
    recovering.add(query);
    void recover(query).then(() => isBroken(query) || recovering.delete(query));
  }
}

async function recover(query: ObservableQuery) {
  for (let failures = 2; isBroken(query, failures); failures += 1) {
    await backoff(failures);
    if (isBroken(query)) await refetchInBackground(query).catch(() => undefined);
  }
}

const isBroken = (query: ObservableQuery, failures?: number) =>
  query.hasObservers() && isRetriable(query.getCurrentResult().error, failures);

/** Refetches without a loading state: the screen keeps showing the error and its button until the response arrives. */
function refetchInBackground(query: ObservableQuery) {
  const { notifyOnNetworkStatusChange, context } = query.options;
  Object.assign(query.options, {
    notifyOnNetworkStatusChange: false,
    context: { ...context, tries: 1, [REFRESH]: true },
  });
  const response = query.refetch();
  Object.assign(query.options, { notifyOnNetworkStatusChange, context });
  return response;
}
