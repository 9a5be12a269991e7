import { ApolloLink } from '@apollo/client';
import { OperationTypeNode } from 'graphql';
import { finalize, identity, type Observable, share, shareReplay, tap } from 'rxjs';
import { REFRESH } from './pagedList';

type Answers = Observable<ApolloLink.Result>;

/**
 * Whoever asks the same while a query is on its way shares its answer, as the many parts of a screen do, and the same
 * live events are sent once. As soon as something has happened that an answer on its way may not know of, an event or a
 * mutation, the next one to ask gets an answer of their own. `forget` is for what no link sees, as a lost connection;
 * a mutation with `changesNothing` in its context is no news.
 */
export function makeSharedRequests() {
  const queries = new Map<string, Answers>();
  const subscriptions = new Map<string, Answers>();
  const forget = () => queries.clear();
  const asNews = tap<ApolloLink.Result>({ next: forget, error: forget });

  const link = new ApolloLink((operation, forward) => {
    const { operationName, operationType, variables, getContext } = operation;
    if (operationType === OperationTypeNode.MUTATION) {
      const { changesNothing } = getContext();
      return forward(operation).pipe(changesNothing ? identity : asNews);
    }
    const isQuery = operationType === OperationTypeNode.QUERY;
    const underway = isQuery ? queries : subscriptions;
    const question = JSON.stringify([operationName, variables, getContext()[REFRESH]]);
    const known = underway.get(question);
    if (known) return known;
    const answers: Answers = forward(operation).pipe(
      isQuery ? identity : asNews,
      finalize(() => {
        if (underway.get(question) === answers) underway.delete(question);
      }),
      isQuery ? shareReplay({ bufferSize: 1, refCount: true }) : share(),
    );
    underway.set(question, answers);
    return answers;
  });
  return { link, forget };
}
