import { ApolloLink } from '@apollo/client';
import { OperationTypeNode } from 'graphql';
import { finalize, identity, type Observable, share, shareReplay, tap } from 'rxjs';
import { REFRESH } from './pagedList';

type Responses = Observable<ApolloLink.Result>;

/**
 * Shares one request among all components that send the same query while it is in flight, and one subscription among
 * all that need the same live events. After a mutation or a live event, a query in flight may be stale, so the next
 * identical query is sent separately. Call `forget` for changes that no link sees, such as a lost connection.
 * Mutations with `changesNothing` in their context don't count.
 */
export function makeSharedRequests() {
  const queries = new Map<string, Responses>();
  const subscriptions = new Map<string, Responses>();
  const forget = () => queries.clear();
  const forgettingQueries = tap<ApolloLink.Result>({ next: forget, error: forget });

  const link = new ApolloLink((operation, forward) => {
    const { operationName, operationType, variables, getContext } = operation;
    if (operationType === OperationTypeNode.MUTATION) {
      const { changesNothing } = getContext();
      return forward(operation).pipe(changesNothing ? identity : forgettingQueries);
    }
    const isQuery = operationType === OperationTypeNode.QUERY;
    const inFlight = isQuery ? queries : subscriptions;
    const key = JSON.stringify([operationName, variables, getContext()[REFRESH]]);
    const known = inFlight.get(key);
    if (known) return known;
    const responses: Responses = forward(operation).pipe(
      isQuery ? identity : forgettingQueries,
      finalize(() => {
        if (inFlight.get(key) === responses) inFlight.delete(key);
      }),
      isQuery ? shareReplay({ bufferSize: 1, refCount: true }) : share(),
    );
    inFlight.set(key, responses);
    return responses;
  });
  return { link, forget };
}
