/*
 * Lays out the top of a post, reading the post and the mode from the shared context instead of
 * props. In view mode it shows the action buttons and reports to the visibility context whether
 * they are on screen, which decides when the floating bar appears. In the other modes a single
 * button leads back to viewing. The labels of the buttons depend on the measured width of the
 * header, not on that of the window.
 */
import { faCircleUser } from '@fortawesome/free-solid-svg-icons/faCircleUser';
import { faXmark } from '@fortawesome/free-solid-svg-icons/faXmark';
import { ContentLoader, ProfileIcon } from 'app/_components/elements';
import { ProfileOpener } from 'app/_components/elements/ProfileOpener';
import { Button } from 'app/_components/FormElements';
import { Icon } from 'app/_components/Icon';
import { PostContextMode, usePostContextState } from 'app/_components/Post';
import { useInFlightAttachments } from 'app/_components/Post/fieldTypes/FileAttachments/InFlightAttachmentsContext';
import { useElementSize } from 'app/_helpers/hooks/useElementSize';
import { useMobileDesktopMedia } from 'app/_helpers/hooks/useMobileDesktopMedia';
import { useOnScreen } from 'app/_helpers/hooks/useOnScreen';
import { useVisibilityContext } from 'app/_views/PostViews/ActionButtonsVisibilityContext';
import { useIsAllowedToEdit } from 'app/_views/PostViews/useIsAllowedToEdit';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { useTheme } from 'app/theme/useTheme';
import { useState } from 'react';
import { EditButton } from './EditButton';
import { PostMoreButton } from './PostMoreButton';
import { PostSubscribeButton } from './PostSubscribeButton';
import { PostTimestamps } from './PostTimestamps';
import { PostTitle } from './PostTitle';
import { PrivatePostRecipients } from './PrivatePostRecipients';
import { RegularPostRoomFolderView } from './RegularPostRoomFolderView';
import { UserDisplayName } from './UserDisplayName';

/** From this width in pixels, the buttons have labels. */
const BREAKPOINT_WIDTH = 400;

/** The author and dates of a post, its actions, its title, and its room or recipients. */
export function PostHeader() {
  const { saved, mode } = usePostContextState();
  const { isMobile } = useMobileDesktopMedia();
  // Just a first guess until the header has been measured, since even on a desktop the pane can be
  // narrow.
  const [withText, setWithText] = useState(!isMobile);
  // A header of 400 pixels gets labels, one of 399 only icons. Setting the same boolean again
  // changes nothing, so resizing matters only when it crosses that width.
  const measure = useElementSize(({ width }) => setWithText(width >= BREAKPOINT_WIDTH));
  return (
    <StyledHeader ref={measure}>
      <StyledTopRow>
        <Author />
        {mode === PostContextMode.view ? <ViewActions withText={withText} /> : <LeaveEditButton />}
      </StyledTopRow>
      <PostTitle />
      {saved?.isPrivate ? <PrivatePostRecipients /> : <RegularPostRoomFolderView />}
    </StyledHeader>
  );
}

/**
 * The placeholder appears while the post is loading and also for a post without a user. Its two
 * lines take the place of the name and the dates.
 */
function Author() {
  const { saved } = usePostContextState();
  const { accentText } = useTheme().color;
  if (!saved?.user)
    return (
      <StyledAuthor>
        <Icon icon={faCircleUser} color={accentText} />
        <StyledLines>
          <ContentLoader width="9rem" />
          <ContentLoader width="6rem" />
        </StyledLines>
      </StyledAuthor>
    );
  return (
    <StyledAuthor>
      <ProfileOpener userId={saved.user.id}>
        <ProfileIcon user={saved.user} size={40} />
      </ProfileOpener>
      <StyledLines>
        <UserDisplayName user={saved.user} />
        <PostTimestamps createdTimestamp={saved.createdTimestamp} editedTimestamp={saved.editedTimestamp} />
      </StyledLines>
    </StyledAuthor>
  );
}

/**
 * An archived post keeps only the menu, which picks its own items for that case; editing and
 * subscribing are left out.
 */
function ViewActions({ withText }: { withText: boolean }) {
  const { saved } = usePostContextState();
  const isAllowedToEdit = useIsAllowedToEdit();
  const setVisible = useVisibilityContext()?.setVisible;
  // The value is inverted: when this row scrolls out of view, setVisible(true) shows the floating
  // bar, and when it returns, setVisible(false) hides it. Without a provider, nothing is reported.
  const follow = useOnScreen((isOnScreen) => setVisible?.(!isOnScreen));
  // Must stay below the hooks, which have to run in every render, including those before the post
  // has loaded.
  if (!saved) return null;
  return (
    <StyledActions ref={follow}>
      <PostMoreButton post={saved} />
      {!saved.archived && isAllowedToEdit && <EditButton withText={withText} />}
      {!saved.archived && (
        <PostSubscribeButton postId={saved.id} subscribed={Boolean(saved.subscribed)} withText={withText} />
      )}
    </StyledActions>
  );
}

/**
 * Takes the place of the actions outside view mode. The label speaks of discarding as soon as
 * there is something to lose, which is an edited field or an upload that is still running.
 */
function LeaveEditButton() {
  const { isPostEdited, setMode } = usePostContextState();
  // Undefined without a provider, which counts as no upload.
  const isUploading = useInFlightAttachments()?.hasPendingFileUploads;
  return (
    <StyledActions>
      <Button
        secondary
        width="auto"
        rightIcon={faXmark}
        text={<Translate id={isPostEdited || isUploading ? 'discard_changes' : 'view_post'} />}
        onClick={() => setMode(PostContextMode.view)}
      />
    </StyledActions>
  );
}

const StyledHeader = styled.header`
  display: flex;
  flex-direction: column;
  gap: 0.75rem;
  padding-bottom: 0.75rem;
  margin-bottom: 0.5rem;
  border-bottom: 2px solid ${({ theme }) => theme.color.neutral[100]};
`;

/**
 * Wraps, so that in a narrow header the actions move below the author instead of squeezing the
 * name.
 */
const StyledTopRow = styled.div`
  display: flex;
  flex-wrap: wrap;
  align-items: center;
  justify-content: space-between;
  gap: 0.5rem;
`;

/**
 * Asks for 9rem and takes what is left over. If less than that remains beside the actions, the row
 * wraps. The min-width of 0 lets the block shrink below the width of its content.
 */
const StyledAuthor = styled.div`
  display: flex;
  flex: 1 1 9rem;
  align-items: center;
  gap: 0.5rem;
  min-width: 0;
`;

/**
 * Needs its own min-width of 0, because a flex item doesn't inherit that of its parent.
 */
const StyledLines = styled.div`
  display: flex;
  flex-direction: column;
  align-items: flex-start;
  gap: 0.125rem;
  min-width: 0;
`;

/**
 * Never shrinks, so it is the author's block that gives way.
 */
const StyledActions = styled.div`
  display: flex;
  flex: none;
  gap: 0.25rem;
`;
