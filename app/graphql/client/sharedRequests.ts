import { ApolloLink } from '@apollo/client';
import { OperationTypeNode } from 'graphql';
import { finalize, identity, type Observable, share, shareReplay, tap } from 'rxjs';
import { REFRESH } from './pagedList';

type Answers = Observable<ApolloLink.Result>;

/**
 * Shares one request among all components that send the same query while it is in flight, and one subscription among
 * all that need the same live events. After a mutation or a live event, a query in flight may be stale, so the next
 * identical query is sent separately. Call `forget` for changes that no link sees, such as a lost connection.
 * Mutations with `changesNothing` in their context don't count.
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
