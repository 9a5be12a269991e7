import { ApolloLink } from '@apollo/client';
import { AsyncSubject, concat, defer, EMPTY, finalize, type Observable } from 'rxjs';

const inFlight = new Map<string, Observable<never>>();

/**
 * Sends mutations with the same `turn` in their context one after another, so that the server applies them in order.
 * The screen shows each at once.
 */
export const mutationQueue = new ApolloLink((operation, forward) => {
  const { turn } = operation.getContext() as { turn?: string };
  if (!turn) return forward(operation);
  const before = inFlight.get(turn) ?? EMPTY;
  const isOver = new AsyncSubject<never>();
  inFlight.set(turn, isOver);
  return concat(
    before,
    defer(() => forward(operation)),
  ).pipe(
    finalize(() => {
      if (inFlight.get(turn) === isOver) inFlight.delete(turn);
      isOver.complete();
    }),
  );
});
