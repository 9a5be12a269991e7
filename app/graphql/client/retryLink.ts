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
const MOST_REFUSALS = 12;

/** A failure that is worth a retry: a network error, or a rejection of one of the `NEEDED` queries. */
class LostAnswer extends Error {
  readonly isRefusal: boolean;

  constructor(cause: unknown) {
    const isRefusal = CombinedGraphQLErrors.is(cause);
    super(isRefusal ? cause.message : UNREACHABLE, { cause });
    this.isRefusal = isRefusal;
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
  const isAnswer = (error: unknown) => CombinedGraphQLErrors.is(error) && (!isNeeded || isSessionOver(error));
  const answers = defer(() => forward(operation)).pipe(
    tap((answer) => {
      if (isQuery && isNeeded && answer.errors) throw new CombinedGraphQLErrors(answer);
    }),
    catchError((error) => throwError(() => (isAnswer(error) ? error : new LostAnswer(error)))),
  );
  const { tries = isSubscription ? Number.POSITIVE_INFINITY : isQuery ? 2 : 1 } = operation.getContext();
  const repeated = answers.pipe(
    retry({
      count: tries - 1,
      resetOnSuccess: true,
      delay: (error, failures) =>
        isWorthwhile(error, failures) ? backoff(failures) : throwError(() => error),
    }),
  );
  if (!isQuery) return repeated;
  return repeated.pipe(
    tap({ error: () => window.setTimeout(() => mendScreens(operation.client.getObservableQueries())) }),
  );
});

/** Without a session every retry would be rejected. */
const isWorthwhile = (error: unknown, failures = 0) =>
  error instanceof LostAnswer && isLoggedIn() && !(error.isRefusal && failures >= MOST_REFUSALS);

/** Queries that are being retried. One that the server keeps rejecting stays here, so that it isn't retried again. */
const inMending = new WeakSet<ObservableQuery>();

function mendScreens(queries: Iterable<ObservableQuery>) {
  for (const query of queries) {
    if (!isBroken(query) || inMending.has(query)) continue;
    inMending.add(query);
    void mend(query).then(() => isBroken(query) || inMending.delete(query));
  }
}

async function mend(query: ObservableQuery) {
  for (let failures = 2; isBroken(query, failures); failures += 1) {
    await backoff(failures);
    if (isBroken(query)) await refetchUnseen(query).catch(() => undefined);
  }
}

const isBroken = (query: ObservableQuery, failures?: number) =>
  query.hasObservers() && isWorthwhile(query.getCurrentResult().error, failures);

/** Refetches without a loading state: the screen keeps showing the error and its button until the response arrives. */
function refetchUnseen(query: ObservableQuery) {
  const { notifyOnNetworkStatusChange, context } = query.options;
  Object.assign(query.options, {
    notifyOnNetworkStatusChange: false,
    context: { ...context, tries: 1, [REFRESH]: true },
  });
  const answer = query.refetch();
  Object.assign(query.options, { notifyOnNetworkStatusChange, context });
  return answer;
}
