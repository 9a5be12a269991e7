import { ApolloLink } from '@apollo/client';
import { OperationTypeNode } from 'graphql';
import { finalize } from 'rxjs';

let underway = 0;
const waiting = new Set<() => void>();
const listeners = new Set<() => void>();

/** Hears of every change as it leaves. */
export const onChange = (listener: () => void) => void listeners.add(listener);

function noteAnswer() {
  underway -= 1;
  if (underway > 0) return;
  for (const goOn of waiting) goOn();
  waiting.clear();
}

/** Knows which changes the server hasn't answered yet. What changes nothing may wait for a socket forever. */
export const changes = new ApolloLink((operation, forward) => {
  const isMutation = operation.operationType === OperationTypeNode.MUTATION;
  if (!isMutation || operation.getContext().changesNothing) return forward(operation);
  underway += 1;
  for (const listener of listeners) listener();
  return forward(operation).pipe(finalize(noteAnswer));
});

/** Settles when no change is on its way any more: what is asked for any sooner may not know of it. */
export const changesAreAnswered = () =>
  new Promise<void>((settle) => {
    if (underway === 0) settle();
    else waiting.add(settle);
  });
