import { ApolloLink } from '@apollo/client';
import { OperationTypeNode } from 'graphql';
import { finalize } from 'rxjs';

let inFlight = 0;
const waiting = new Set<() => void>();
const listeners = new Set<() => void>();

/** Calls the listener before each mutation is sent. */
export const onMutation = (listener: () => void) => void listeners.add(listener);

function noteResponse() {
  inFlight -= 1;
  if (inFlight > 0) return;
  for (const resolve of waiting) resolve();
  waiting.clear();
}

/**
 * Counts the mutations that have no response yet. Those with `changesNothing` in their context don't count: they may
 * wait for the socket indefinitely.
 */
export const pendingMutations = new ApolloLink((operation, forward) => {
  const isMutation = operation.operationType === OperationTypeNode.MUTATION;
  if (!isMutation || operation.getContext().changesNothing) return forward(operation);
  inFlight += 1;
  for (const listener of listeners) listener();
  return forward(operation).pipe(finalize(noteResponse));
});

/** Resolves when no mutation is in flight. A query sent earlier could return data from before the mutation. */
export const mutationsSettled = () =>
  new Promise<void>((settle) => {
    if (inFlight === 0) settle();
    else waiting.add(settle);
  });
