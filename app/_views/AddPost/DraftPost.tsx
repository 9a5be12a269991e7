import { Error, Loader } from 'app/_components/elements';
import { FailedLoad } from 'app/_components/elements/Error/FailedLoad';
import { AddPostType } from 'app/_components/Post/AddPostType';
import type { SavedPost } from 'app/_components/Post/PostContext/types';
import { usePost } from 'app/graphql/hooks/posts/query/usePost';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { useEffect, useState } from 'react';
import { AddPost } from './AddPost';
import { claimDraft } from './draftTabs';
import { useAddOnDraftCloseConfirmModal } from './useAddOnDraftCloseConfirmModal';

/** The composer with an existing draft. */
export function DraftPost({ postId }: { postId: number }) {
  const [claimedId, setClaimedId] = useState<number>();
  useEffect(() => {
    void claimDraft(postId).then(() => setClaimedId(postId));
  }, [postId]);
  return claimedId === postId ? <ClaimedDraft key={postId} postId={postId} /> : <DraftLoader />;
}

function ClaimedDraft({ postId }: { postId: number }) {
  // Bypasses the cache, since the draft may have been edited in another tab or on another device.
  const { loading, error, data, refetch } = usePost({ postId }, 'network-only');
  // Once the draft is open, it stays open when a refetch fails or the draft is deleted elsewhere, so that no text is
  // lost.
  const [draft, setDraft] = useState<SavedPost>();
  const loaded = loading || error ? undefined : (data as SavedPost | undefined);
  const canOpen = loaded?.draft === true && !loaded.deleted;
  if (loaded && loaded !== draft && (draft || canOpen)) setDraft(loaded);

  const { addOnDraftCloseConfirmModal } = useAddOnDraftCloseConfirmModal();
  useEffect(() => addOnDraftCloseConfirmModal({ post: draft }), [draft, addOnDraftCloseConfirmModal]);

  if (draft) {
    return (
      <AddPost preFilledPost={draft} type={draft.isPrivate ? AddPostType.Private : AddPostType.Regular} />
    );
  }
  if (loading) return <DraftLoader />;
  return (
    <StyledNotice>
      {error ? (
        <FailedLoad error={error} onRetry={refetch} />
      ) : (
        <Error>
          <Translate id="draft_not_found" />
        </Error>
      )}
    </StyledNotice>
  );
}

export default DraftPost;

const DraftLoader = () => <Loader size={40} isRelative text={<Translate id="loading_draft" />} />;

/** Leaves space for the drawer's close icon. */
const StyledNotice = styled.div`
  display: flex;
  justify-content: center;
  padding: 4rem 1rem;
`;
