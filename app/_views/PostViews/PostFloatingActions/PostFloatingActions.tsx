/*
 * Draws a bar of post buttons that sticks to the lower corner of the page while the header's own
 * buttons are off screen. The header's ViewActions writes the visibility to a shared context; this
 * code reads it and passes it to the styles as a data attribute. The bar stays mounted while
 * hidden, so showing and hiding it is purely a matter of CSS.
 */
import { faComment } from '@fortawesome/free-regular-svg-icons/faComment';
import { faShare } from '@fortawesome/free-solid-svg-icons/faShare';
import { Icon } from 'app/_components/Icon';
import { PostContextMode, usePostContextState } from 'app/_components/Post';
import type { SavedPost } from 'app/_components/Post/PostContext/types';
import { useVisibilityContext } from 'app/_views/PostViews/ActionButtonsVisibilityContext';
import { useCommentsNavigation } from 'app/_views/PostViews/PostComments/CommentsNavigationContext';
import { EditButton } from 'app/_views/PostViews/PostHeader/EditButton';
import { PostMoreButton } from 'app/_views/PostViews/PostHeader/PostMoreButton';
import { PostSubscribeButton } from 'app/_views/PostViews/PostHeader/PostSubscribeButton';
import { useSharePost } from 'app/_views/PostViews/postActionHooks';
import { useIsAllowedToEdit } from 'app/_views/PostViews/useIsAllowedToEdit';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';

/** The post's actions in the corner of the page, shown while those of the header are scrolled out of view. */
export function PostFloatingActions({ post }: { post: SavedPost }) {
  const { mode } = usePostContextState();
  // Without a provider there is no value to read, and false then keeps the bar hidden.
  const isVisible = useVisibilityContext()?.visible ?? false;
  if (mode !== PostContextMode.view || post.archived) return null;
  return (
    <StyledCorner>
      <StyledBar data-shown={isVisible}>
        <Actions post={post} />
      </StyledBar>
    </StyledCorner>
  );
}

/**
 * Kept apart from PostFloatingActions so that these hooks run only after the mode and archived
 * checks have passed. The subscribe button is offered just for posts that aren't subscribed to
 * yet; unsubscribing is left to the header, whose button works both ways.
 */
function Actions({ post }: { post: SavedPost }) {
  const { createPrivateMessageWithShareLink } = useSharePost({ post });
  const { scrollIntoView } = useCommentsNavigation();
  const isAllowedToEdit = useIsAllowedToEdit();
  const commentLabel = useTranslate({ id: 'comment' });
  return (
    <>
      <StyledGroup>
        <PostMoreButton post={post} isFloating />
        <Icon icon={faShare} label="Share post" onClick={createPrivateMessageWithShareLink} />
        {!post.prohibitComments && <Icon icon={faComment} label={commentLabel} onClick={scrollIntoView} />}
      </StyledGroup>
      {isAllowedToEdit && <EditButton withText={false} />}
      {!post.subscribed && (
        <StyledGroup>
          <PostSubscribeButton postId={post.id} subscribed={false} withText={false} />
        </StyledGroup>
      )}
    </>
  );
}

/**
 * Stays at the lower edge of the scrolling element and takes up no space. At the end of the page, it is in the empty
 * space below the post, so that it doesn't cover the last comment.
 */
const StyledCorner = styled.div`
  position: sticky;
  bottom: 1rem;
  margin: 9rem 0 -9rem;
  z-index: 1;
  display: flex;
  justify-content: flex-end;
  height: 0;
  pointer-events: none;
`;

/**
 * StyledCorner ignores the pointer so that clicks beside the bar reach the page, and the bar
 * switches it on again for itself. The corner has no height, so flex-end makes the bar grow
 * upwards from the sticky edge. Visibility is part of the transition so that the bar can fade for
 * 0.3s before it disappears, and once hidden its buttons can't take the focus.
 */
const StyledBar = styled.div`
  display: flex;
  gap: 0.25rem;
  align-self: flex-end;
  height: 2.5rem;
  margin-inline-end: 1rem;
  pointer-events: auto;
  transition:
    opacity 0.3s,
    visibility 0.3s;

  /* Hidden while a comment is being written, since they would cover its buttons. */
  &[data-shown='false'],
  article:has(.comment-editor:focus-within) & {
    opacity: 0;
    visibility: hidden;
  }
`;

/**
 * The bar has no background of its own, so each group needs one to be readable above the text of
 * the page.
 */
const StyledGroup = styled.div`
  display: flex;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.medium};
`;
