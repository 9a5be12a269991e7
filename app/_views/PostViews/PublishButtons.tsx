import { Button } from 'app/_components/FormElements';
import { PostContextMode, usePostContextState } from 'app/_components/Post';
import { SavingToast } from 'app/_components/ToastNotifications';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { usePublishPost } from 'app/graphql/hooks/posts/mutations/usePublishPost';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { RouteLeavingGuard } from 'app/navigation/RouteLeavingGuard';
import styled from 'app/theme/styled';
import { useTextInProgress } from './TextInProgressContext';
import { useRefreshLists } from './useRefreshLists';
import { useUploadGuard } from './useUploadGuard';

/** Publishes the changes to a post, and asks before they are left behind. */
export function PublishButtons() {
  const { mode, isPostEdited } = usePostContextState();
  const isEdited = mode === PostContextMode.edit && isPostEdited;
  const leavingText = useTranslate({ id: 'unsaved_changes_label' });
  useTextInProgress(isEdited);
  return (
    <>
      {mode === PostContextMode.edit && <PublishButton />}
      <RouteLeavingGuard when={isEdited} message={leavingText} />
    </>
  );
}

function PublishButton() {
  const post = usePostContextState();
  const { publishPost, loading } = usePublishPost();
  const { mustWait, warning } = useUploadGuard();
  const refreshLists = useRefreshLists();
  const { enqueueError } = useErrorSnackbar();
  const savingText = useTranslate({ id: 'saving_post' });

  const publish = async () => {
    if (mustWait() || !(await post.validatePost())) return;
    const { postId, content, roomId, folderId } = post.getState();
    if (postId === null) return;
    try {
      const changes = { postId, content, notifyPolicy: post.notifyPolicy, roomId, folderId };
      const published = (await publishPost(changes)).data?.publishPost;
      if (!published) return;
      post.setMode(PostContextMode.view);
      refreshLists(`rooms-${published.room?.id}`, published.isPrivate ? 'privatePosts' : 'home');
    } catch (error) {
      if (post.translateAndSetValidationErrors(error)) return;
      enqueueError(`Error publishing post.\n${(error as Error).message}`);
    }
  };
  return (
    <StyledPublish>
      {warning}
      <Button
        center
        text={<Translate id="publish_changes" />}
        disabled={!post.isPostEdited}
        onClick={() => void publish()}
      />
      {loading && <SavingToast message={`${savingText}...`} />}
    </StyledPublish>
  );
}

const StyledPublish = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  padding-top: 0.5rem;
`;
