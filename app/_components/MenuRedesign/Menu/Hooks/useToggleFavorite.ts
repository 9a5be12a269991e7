/*
 * Gives the rows one callback that adds or removes a favorite and reports the outcome in a toast.
 */
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useAddLinkToFavorites } from 'app/graphql/hooks/menu/mutations/useAddLinkToFavorites';
import { useRemoveLinkFromFavorites } from 'app/graphql/hooks/menu/mutations/useRemoveLinkFromFavorites';
import { useTranslation } from 'app/graphql/hooks/settings/TranslationContext';
import { useSnackbar } from 'notistack';
import { useCallback } from 'react';

interface Link {
  id: string;
  name: string;
  /**
   * The state before the click: true removes the link, false adds it.
   */
  isFavorite: boolean;
}

export type ToggleFavorite = (link: Link) => void;

/** Adds a link to the member's favorites or removes it. Shared by all rows of a menu. */
export function useToggleFavorite(): ToggleFavorite {
  const { translate } = useTranslation();
  const { enqueueSnackbar } = useSnackbar();
  const { enqueueError } = useErrorSnackbar();
  // The id comes with each call of the callback, so one pair of mutations serves all rows.
  const { addLink } = useAddLinkToFavorites({ id: '' });
  const { removeLink } = useRemoveLinkFromFavorites({ id: '' });
  // A stable callback lets the memoized rows skip renders.
  return useCallback(
    ({ id, name, isFavorite }) => {
      const [change, phrase] = isFavorite
        ? ([removeLink, 'name_removed_from_favorites'] as const)
        : ([addLink, 'name_added_to_favorites'] as const);
      // The second argument handles only a failed mutation, not an error thrown while showing the
      // success message.
      change({ variables: { id } }).then(
        () => enqueueSnackbar(translate(phrase, { name })),
        (error: Error) => enqueueError(error.message),
      );
    },
    [addLink, removeLink, translate, enqueueSnackbar, enqueueError],
  );
}
