import { useApolloClient } from '@apollo/client/react';
import type { PostDetailsFieldsFragment } from '__generated__/operations';
import { ModalType, useModal } from 'app/_components/Modals';
import type { PreFilledPost } from 'app/_components/Post/PostContext/types';
import { POST_DETAILS_FIELDS } from 'app/graphql/hooks/posts/fragments/postDetailsFields';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { type OnCloseCallback, useDrawerContext } from 'app/navigation/DrawerContext';
import { type SyntheticEvent, useCallback } from 'react';

/** The composer's place among those whom the drawer asks before it closes. */
export const CLOSE_CHECK = 'post-draft';

/** Has the drawer ask what becomes of a draft before it closes over it. */
export function useAddOnDraftCloseConfirmModal() {
  const { cache } = useApolloClient();
  const { openModal } = useModal();
  const drawer = useDrawerContext();
  const addOnCloseCallback = drawer?.addOnCloseCallback;
  const toggleRightDrawer = drawer?.toggleRightDrawer;
  const title = `${useTranslate({ id: 'discard_draft' })} ?`;

  const addOnDraftCloseConfirmModal = useCallback(
    ({ post }: { post?: PreFilledPost }) => {
      const postId = post?.id;
      if (!postId || !addOnCloseCallback || !toggleRightDrawer) return;
      const isDraft = () => {
        const cached = cache.readFragment<PostDetailsFieldsFragment>({
          id: `Post:${postId}`,
          fragment: POST_DETAILS_FIELDS,
          fragmentName: 'postDetailsFields',
        });
        return cached?.draft === true && !cached.deleted;
      };
      const close = (event: SyntheticEvent) => toggleRightDrawer({ open: false })(event);
      const ask: OnCloseCallback = (replace) => {
        // What takes its place doesn't touch the draft.
        if (replace || !isDraft()) return { shouldClose: true };
        openModal(
          ModalType.manageDraft,
          { title },
          {
            postId,
            onKeepCallback: close,
            onDiscardCallback: close,
            onCancelCallback: () => addOnCloseCallback(CLOSE_CHECK, ask, false),
          },
        );
        return undefined;
      };
      addOnCloseCallback(CLOSE_CHECK, ask, !post.draft);
    },
    [cache, openModal, addOnCloseCallback, toggleRightDrawer, title],
  );
  return { addOnDraftCloseConfirmModal };
}
