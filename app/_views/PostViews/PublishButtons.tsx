/*
 * Publishes the edits of a post and guards them until then. PublishButtons watches for unsaved
 * changes in order to ask before the member leaves, and shows PublishButton in edit mode. That one
 * runs the checks, sends the changes, returns to view mode and refreshes the lists, in this order.
 * The parent holds the flag for publishing in progress.
 */
import { Button } from 'app/_components/FormElements';
import { PostContextMode, usePostContextState } from 'app/_components/Post';
import { keepToastsAbove } from 'app/_components/ToastNotifications/keepToastsAbove';
import { PublishingToast } from 'app/_components/ToastNotifications/PublishingToast';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { getListKey } from 'app/graphql/hooks/posts/getListKey';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { RouteLeavingGuard } from 'app/navigation/RouteLeavingGuard';
import { stickyAtBottom } from 'app/theme/stickyAtBottom';
import styled from 'app/theme/styled';
import { useTextInProgress } from './TextInProgressContext';
import { usePublishChanges } from './usePublishChanges';
import { useRefreshLists } from './useRefreshLists';
import { useUploadGuard } from './useUploadGuard';

interface PublishButtonsProps {
  /** Whether the changes are being published. Nothing can be edited during that time. */
  isPublishing: boolean;
  /**
   * Called with true once validation has passed, and with false at the end, whatever the outcome.
   */
  setPublishing: (isPublishing: boolean) => void;
}

/** The button that publishes the changes to a post, and the confirmation before they are lost. */
export function PublishButtons(props: PublishButtonsProps) {
  const { mode, setMode, isPostEdited } = usePostContextState();
  // Opening the editor without changing anything doesn't count, so leaving then needs no
  // confirmation.
  const isEdited = mode === PostContextMode.edit && isPostEdited;
  const leavingText = useTranslate({ id: 'unsaved_changes_label' });
  // Registers the unsaved changes with the post page, so that it stays open even if the post is
  // deleted meanwhile.
  useTextInProgress(isEdited);
  return (
    <>
      {mode === PostContextMode.edit && <PublishButton {...props} />}
      <RouteLeavingGuard
        when={isEdited}
        message={leavingText}
        onLeave={() => setMode(PostContextMode.view)}
      />
    </>
  );
}

/**
 * Exists only in edit mode, so it is removed as soon as publishing switches to view mode. The rest
 * of publish still runs after that, which is why the flag it resets belongs to a parent.
 */
function PublishButton({ isPublishing, setPublishing }: PublishButtonsProps) {
  const post = usePostContextState();
  const { publishChanges, isUnknown } = usePublishChanges();
  const { mustWait, warning } = useUploadGuard();
  const refreshLists = useRefreshLists();
  const { enqueueError } = useErrorSnackbar();
  const savingText = useTranslate({ id: 'saving_post' });

  const publish = async () => {
    const { postId } = post.state;
    // These checks run from left to right and stop at the first refusal, so validation isn't
    // started during an upload that must be waited for. They come before setPublishing, so a
    // refusal never locks the form.
    if (mustWait() || postId === null || !(await post.validatePost())) return;
    setPublishing(true);
    try {
      // A return from here on still passes through finally. On a conflict, or if nothing was
      // published, the member stays in edit mode.
      if (!(await post.checkForConflicts())) return;
      const published = await publishChanges(postId);
      if (!published) return;
      post.setMode(PostContextMode.view);
      // Scrolls up, since the button was at the end of the form, where the comments are now.
      post.setShouldScrollUp();
      // Refreshes the list of the post's room and one more: the private posts for a private post,
      // otherwise home.
      refreshLists(getListKey('rooms', published.room?.id), published.isPrivate ? 'privatePosts' : 'home');
    } catch (error) {
      // Errors that could be turned into validation messages are done with here. The others appear
      // in a snackbar.
      if (post.translateAndSetValidationErrors(error)) return;
      enqueueError(`Error publishing post.\n${(error as Error).message}`);
    } finally {
      // Also runs after the early returns above; without it, the form would stay locked.
      setPublishing(false);
    }
  };
  return (
    <StyledPublish ref={keepToastsAbove}>
      {warning}
      <Button
        center
        text={<Translate id="publish_changes" />}
        disabled={!post.isPostEdited}
        onClick={() => void publish()}
      />
      {isPublishing && <PublishingToast message={`${savingText}...`} isUnknown={isUnknown} />}
    </StyledPublish>
  );
}

/**
 * Sticks to the bottom, so the button can be reached from anywhere in a long form. The background
 * keeps the fields that scroll beneath it from showing through.
 */
const StyledPublish = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  ${stickyAtBottom}
  background: ${({ theme }) => theme.color.white};
`;
