import { ApolloLink } from '@apollo/client';
import { OperationTypeNode } from 'graphql';
import { finalize } from 'rxjs';

let underway = 0;
const waiting = new Set<() => void>();
const listeners = new Set<() => void>();

/** Calls the listener with each mutation before it is sent. */
export const onMutation = (listener: () => void) => void listeners.add(listener);

function noteAnswer() {
  underway -= 1;
  if (underway > 0) return;
  for (const goOn of waiting) goOn();
  waiting.clear();
}

/**
 * Counts the mutations that have no response yet. Those with `changesNothing` in their context don't count: they may
 * wait for the socket indefinitely.
 */
export const pendingMutations = new ApolloLink((operation, forward) => {
  const isMutation = operation.operationType === OperationTypeNode.MUTATION;
  if (!isMutation || operation.getContext().changesNothing) return forward(operation);
  underway += 1;
  for (const listener of listeners) listener();
  return forward(operation).pipe(finalize(noteAnswer));
});

/** Resolves when no mutation is in flight. A query sent earlier could return data from before the mutation. */
export const mutationsSettled = () =>
  new Promise<void>((settle) => {
    if (underway === 0) settle();
    else waiting.add(settle);
  });
