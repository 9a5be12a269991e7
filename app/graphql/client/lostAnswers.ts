import { ApolloLink, CombinedGraphQLErrors, type ObservableQuery } from '@apollo/client';
import type { OperationName } from '__generated__/operations';
import { isLoggedIn } from 'app/_helpers/auth';
import { nextTry, UNREACHABLE } from 'app/_helpers/nextTry';
import { OperationTypeNode } from 'graphql';
import { catchError, defer, retry, tap, throwError } from 'rxjs';
import { isSessionOver } from './errorHandling';
import { REFRESH } from './pagedList';

/** The frame can't do without these. A busy server refuses them, too, so a refusal is no answer to them. */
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

/** After so many refusals, which take some minutes, the server means it. */
const MOST_REFUSALS = 12;

/** Nobody knows what the server would have said. */
class LostAnswer extends Error {
  readonly isRefusal: boolean;

  constructor(cause: unknown) {
    const isRefusal = CombinedGraphQLErrors.is(cause);
    super(isRefusal ? cause.message : UNREACHABLE, { cause });
    this.isRefusal = isRefusal;
  }
}

/** The context of a query that nobody waits for, since it only renews what is shown. */
export const UNTIL_ANSWERED = { tries: Number.POSITIVE_INFINITY };

/** The context of a change that the server can take up twice without harm: a single failure is no reason to undo it. */
export const REPEATABLE = { tries: 2 };

/**
 * What a screen needs and didn't get is asked for again by itself. Nobody hears of a single failure. After the second
 * the screen tells of it, and goes on by itself once a later try has brought the answer. Live events are asked for until
 * they come.
 */
export const lostAnswers = new ApolloLink((operation, forward) => {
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
        isWorthwhile(error, failures) ? nextTry(failures) : throwError(() => error),
    }),
  );
  if (!isQuery) return repeated;
  return repeated.pipe(
    tap({ error: () => window.setTimeout(() => mendScreens(operation.client.getObservableQueries())) }),
  );
});

/** Without a session the server would only say that there is none. */
const isWorthwhile = (error: unknown, failures = 0) =>
  error instanceof LostAnswer && isLoggedIn() && !(error.isRefusal && failures >= MOST_REFUSALS);

/** What the server means to refuse stays among them. */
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
    await nextTry(failures);
    if (isBroken(query)) await refetchUnseen(query).catch(() => undefined);
  }
}

const isBroken = (query: ObservableQuery, failures?: number) =>
  query.hasObservers() && isWorthwhile(query.getCurrentResult().error, failures);

/** The screen shows the failure until the answer is here; a loader at each try would take away the button under a hand. */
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
