/*
 * Registers a close check for a draft, which decides on each attempt to close whether the dialog
 * is needed. The draft's status comes from the Apollo cache and its uploads from the shared set of
 * uploading drafts. Both are read during the attempt, not at registration. Either callback of the
 * dialog lets the drawer go on closing.
 */
import { useApolloClient } from '@apollo/client/react';
import type { PostDetailsFieldsFragment } from '__generated__/operations';
import { ModalType, useModal } from 'app/_components/Modals';
import type { PreFilledPost } from 'app/_components/Post/PostContext/types';
import { POST_DETAILS_FIELDS } from 'app/graphql/hooks/posts/fragments/postDetailsFields';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useCallback } from 'react';
import { isUploading } from './uploadingDrafts';
import { useCloseCheck } from './useCloseCheck';

/** Asks whether to keep or discard a draft before the drawer closes. */
export function useAddOnDraftCloseConfirmModal() {
  const { cache } = useApolloClient();
  const { openModal } = useModal();
  const { addCloseCheck } = useCloseCheck();
  const title = `${useTranslate({ id: 'discard_draft' })} ?`;

  const addOnDraftCloseConfirmModal = useCallback(
    ({ post }: { post?: PreFilledPost }) => {
      const postId = post?.id;
      // A post without an id isn't saved yet, so there is no draft to keep or discard.
      if (!postId) return;
      // A post that was published or deleted in the meantime, or that the cache can't provide
      // completely, doesn't count as a draft and closes without a question.
      const isDraft = () => {
        const cached = cache.readFragment<PostDetailsFieldsFragment>({
          id: `Post:${postId}`,
          fragment: POST_DETAILS_FIELDS,
          fragmentName: 'postDetailsFields',
        });
        return cached?.draft === true && !cached.deleted;
      };
      addCloseCheck({
        // Replacing the composer with something else keeps the draft, so it needs no confirmation.
        canClose: (isReplaced) => (isReplaced && !isUploading(postId)) || !isDraft(),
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
