import { useApolloClient } from '@apollo/client/react';
import type { PostDetailsFieldsFragment } from '__generated__/operations';
import { ModalType, useModal } from 'app/_components/Modals';
import type { PreFilledPost } from 'app/_components/Post/PostContext/types';
import { POST_DETAILS_FIELDS } from 'app/graphql/hooks/posts/fragments/postDetailsFields';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useCallback } from 'react';
import { isUploading } from './uploadingDrafts';
import { useCloseCheck } from './useCloseCheck';

/** Has the drawer ask what becomes of a draft before it closes over it. */
export function useAddOnDraftCloseConfirmModal() {
  const { cache } = useApolloClient();
  const { openModal } = useModal();
  const { addCloseCheck } = useCloseCheck();
  const title = `${useTranslate({ id: 'discard_draft' })} ?`;

  const addOnDraftCloseConfirmModal = useCallback(
    ({ post }: { post?: PreFilledPost }) => {
      const postId = post?.id;
      if (!postId) return;
      const isDraft = () => {
        const cached = cache.readFragment<PostDetailsFieldsFragment>({
          id: `Post:${postId}`,
          fragment: POST_DETAILS_FIELDS,
          fragmentName: 'postDetailsFields',
        });
        return cached?.draft === true && !cached.deleted;
      };
      addCloseCheck({
        // What takes the composer's place doesn't touch the draft.
        canGo: (isReplaced) => (isReplaced && !isUploading(postId)) || !isDraft(),
        ask: (leave) =>
          openModal(
            ModalType.manageDraft,
            { title },
            { postId, isUploading: isUploading(postId), onKeepCallback: leave, onDiscardCallback: leave },
          ),
      });
    },
    [cache, openModal, addCloseCheck, title],
  );
  return { addOnDraftCloseConfirmModal };
}
