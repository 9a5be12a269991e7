import { useApolloClient } from '@apollo/client/react';
import { useFailureToast } from 'app/_components/ToastNotifications/useFailureToast';
import { useCallback } from 'react';
import { refetchResponseStats } from './refetchResponseStats';

/**
 * For a change of somebody else's answer: once the lists on screen show it, the promise settles with whether that worked.
 * A toast shows why it didn't.
 */
export function useSettleAnswer(postId: number) {
  const client = useApolloClient();
  const toastFailure = useFailureToast();
  return useCallback(
    async (change: Promise<unknown>) => {
      const hasWorked = await toastFailure(change).then(
        () => true,
        () => false,
      );
      // Also after a failure, since it may be that only the server's answer got lost.
      const isShown = refetchResponseStats(client, postId);
      if (hasWorked) await isShown;
      return hasWorked;
    },
    [client, postId, toastFailure],
  );
}
