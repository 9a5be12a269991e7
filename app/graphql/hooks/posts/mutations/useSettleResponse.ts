import { useApolloClient } from '@apollo/client/react';
import { useFailureToast } from 'app/_components/ToastNotifications/useFailureToast';
import { useCallback } from 'react';
import { refetchResponseStats } from './refetchResponseStats';

/**
 * Waits for a change of another member's response until the lists on screen show it. Resolves to whether it worked. A
 * toast shows errors.
 */
export function useSettleResponse(postId: number) {
  const client = useApolloClient();
  const toastFailure = useFailureToast();
  return useCallback(
    async (change: Promise<unknown>) => {
      const hasWorked = await toastFailure(change).then(
        () => true,
        () => false,
      );
      // Refetches after an error, too, since only the server's response may have been lost.
      const isShown = refetchResponseStats(client, postId);
      if (hasWorked) await isShown;
      return hasWorked;
    },
    [client, postId, toastFailure],
  );
}
