import { ApolloLink } from '@apollo/client';
import { AsyncSubject, concat, defer, EMPTY, finalize, type Observable } from 'rxjs';

const inFlight = new Map<string, Observable<never>>();

/**
 * Sends mutations with the same `queue` in their context one after another, so that the server applies them in order.
 * The screen shows each at once.
 */
export const mutationQueue = new ApolloLink((operation, forward) => {
  const { queue } = operation.getContext() as { queue?: string };
  if (!queue) return forward(operation);
  const before = inFlight.get(queue) ?? EMPTY;
  const isOver = new AsyncSubject<never>();
  inFlight.set(queue, isOver);
  return concat(
    before,
    defer(() => forward(operation)),
  ).pipe(
    finalize(() => {
      if (inFlight.get(queue) === isOver) inFlight.delete(queue);
      isOver.complete();
    }),
  );
});
