import { useApolloClient } from '@apollo/client/react';
import { changeInOrder } from 'app/graphql/client/orderedCache';
import { useCallback } from 'react';

/** Unlocks a training's response field on this device at once. The server tracks separately what was watched. */
export function useMarkTrainingCompleted() {
  const { cache } = useApolloClient();
  const markCompleted = useCallback(
    ({ postId }: { postId: number }) => {
      changeInOrder(cache, (latest) =>
        latest.modify({
          id: latest.identify({ __typename: 'Post', id: postId }),
          fields: { requirementsMet: () => true },
        }),
      );
    },
    [cache],
  );
  return { markCompleted };
}
