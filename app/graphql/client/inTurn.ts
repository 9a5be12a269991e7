import { ApolloLink } from '@apollo/client';
import { AsyncSubject, concat, defer, EMPTY, finalize, type Observable } from 'rxjs';

const underway = new Map<string, Observable<never>>();

/**
 * Changes of the same thing, which they name as `turn` in their context, reach the server in the order in which they
 * were made: each waits until the one before has its answer. On screen they show at once.
 */
export const inTurn = new ApolloLink((operation, forward) => {
  const { turn } = operation.getContext() as { turn?: string };
  if (!turn) return forward(operation);
  const before = underway.get(turn) ?? EMPTY;
  const isOver = new AsyncSubject<never>();
  underway.set(turn, isOver);
  return concat(
    before,
    defer(() => forward(operation)),
  ).pipe(
    finalize(() => {
      if (underway.get(turn) === isOver) underway.delete(turn);
      isOver.complete();
    }),
  );
});
