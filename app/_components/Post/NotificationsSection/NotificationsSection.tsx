/*
 * Renders the notification part of the post editor: a control for the choice, and below it a text
 * about the room and the people reached. The choice and its description come from the section's
 * context, while the mode and the facts about the room come from the post's context. Both
 * providers therefore have to be above this component, even in view mode, where it renders
 * nothing.
 */
import { css } from '@emotion/react';
import { Label } from 'app/_components/FormElements';
import { PostContextMode } from 'app/_components/Post/PostContext/types';
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { DoNotNotify } from './DoNotNotify';
import { useNotificationsSectionContext } from './NotificationsSectionContext';
import { NotifyOptions } from './NotifyOptions';

/** Lets the author choose who is notified of the post, and describes the choice. */
export function NotificationsSection({ roomId }: { roomId?: number }) {
  const { mode, saved, postNotificationInfo } = usePostContextState();
  const { whoWillBeNotifiedLanguage } = useNotificationsSectionContext();
  // Stays below the hooks, because React needs the same hooks to run in each mode.
  if (mode === PostContextMode.view) return null;
  const { isRequestRoom = false, visibility } = postNotificationInfo;
  // An empty name falls through to the saved post's room. If that has no name either, the sentence
  // about the room's visibility is left out.
  const roomName = postNotificationInfo.roomName || saved?.room?.name || '';
  // The full options appear only for a new post outside a request room. When editing, or in a
  // request room, the member can only switch notifications off or on again.
  const hasOptions = mode === PostContextMode.add && !isRequestRoom;
  return (
    <ShowHideWrapper id="post-notification-options">
      <div>
        <Label>
          <Translate id="notifications" />
        </Label>
        <StyledBox>
          {hasOptions ? <NotifyOptions roomId={roomId} /> : <DoNotNotify />}
          <StyledReach>
            {roomName && <Translate id="smart_room_visibility" extraProps={{ roomName, visibility }} />}
            {whoWillBeNotifiedLanguage}
          </StyledReach>
        </StyledBox>
      </div>
    </ShowHideWrapper>
  );
}

const StyledBox = styled.div`
  display: flex;
  flex-direction: column;
  margin: 0.25rem 0 0.5rem;
  padding: 0.5rem;
  border-radius: 6px;
  background: ${({ theme }) => theme.color.neutral[100]};
`;

const StyledReach = styled(T6)`
  display: flex;
  flex-direction: column;
  /* Reserves the space of the text, which loads late and would move the publish button away from the pointer. */
  min-height: 2lh;
  font-style: italic;
  ${({ theme }) => css`
    color: ${theme.color.neutral[500]};
  `}
`;
