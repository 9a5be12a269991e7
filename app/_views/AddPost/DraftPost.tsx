import { Error, Loader } from 'app/_components/elements';
import { Button } from 'app/_components/FormElements';
import type { SavedPost } from 'app/_components/Post/PostContext/types';
import { usePost } from 'app/graphql/hooks/posts/query/usePost';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { useEffect } from 'react';
import { AddPost } from './AddPost';
import { AddPostType } from './AddPostType';
import { useAddOnDraftCloseConfirmModal } from './useAddOnDraftCloseConfirmModal';

/** The composer with a draft that is continued. */
export function DraftPost({ postId }: { postId: number }) {
  // Another tab or device may have written on since this page last saw the draft.
  const { loading, error, data, refetch } = usePost({ postId }, 'network-only');
  const post = loading || error ? undefined : (data as SavedPost | undefined);
  const { addOnDraftCloseConfirmModal } = useAddOnDraftCloseConfirmModal();
  useEffect(() => addOnDraftCloseConfirmModal({ post }), [post, addOnDraftCloseConfirmModal]);

  if (loading) return <Loader size={40} isRelative text={<Translate id="loading_draft" />} />;
  // What a list showed of the post must not be edited in its place.
  if (!post) {
    return (
      <StyledFailure>
        <Error error={error}>
          <Translate id="draft_not_found" />
        </Error>
        <Button tertiary width="auto" text={<Translate id="try_again" />} onClick={() => void refetch()} />
      </StyledFailure>
    );
  }
  const type = post.isPrivate ? AddPostType.Private : AddPostType.Regular;
  return <AddPost key={postId} preFilledPost={post} type={type} />;
}

export default DraftPost;

const StyledFailure = styled.div`
  display: flex;
  flex-direction: column;
  align-items: center;
  gap: 1rem;
  padding: 4rem 1rem;
`;
