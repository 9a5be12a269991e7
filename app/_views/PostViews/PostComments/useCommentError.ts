import { CombinedGraphQLErrors } from '@apollo/client';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useTranslation } from 'app/graphql/hooks/settings/TranslationContext';
import { useCallback } from 'react';

/** Shows that a comment wasn't published, with the server's reason if it was rejected. */
export function useCommentError() {
  const { enqueueError } = useErrorSnackbar();
  const { translate } = useTranslation();
  return useCallback(
    (error: unknown) => {
      const reason = CombinedGraphQLErrors.is(error) ? `\n${error.message}` : '';
      enqueueError(`${translate('comment_publish_error')}${reason}`);
    },
    [enqueueError, translate],
  );
}
