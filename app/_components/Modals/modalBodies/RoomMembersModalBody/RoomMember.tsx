import { css } from '@emotion/react';
import { faXmark } from '@fortawesome/free-solid-svg-icons/faXmark';
import type { RoomDetailsFieldsFragment } from '__generated__/operations';
import { Error as ErrorBox, Loader, ProfileIcon } from 'app/_components/elements';
import { Glyph } from 'app/_components/Icon/Glyph';
import { useOpenUserProfileModal } from 'app/_components/Modals/hooks';
import { onFirstClick } from 'app/_helpers/onFirstClick';
import { getPhonePlatform } from 'app/_helpers/phonePlatform';
import { useRemoveMemberFromRoom } from 'app/graphql/hooks/rooms';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { focusRing } from 'app/theme/focusRing';
import { mouseOnly } from 'app/theme/mouseOnly';
import styled from 'app/theme/styled';
import { T6, T7 } from 'app/theme/typography';

interface RoomMemberProps {
  member: RoomDetailsFieldsFragment['members'][number];
  roomId: number;
  allowEdit: boolean;
}

export function RoomMember({ member, roomId, allowEdit }: RoomMemberProps) {
  const { removeMemberFromRoom, loading, error } = useRemoveMemberFromRoom({ roomId });
  const { openUserProfileModal } = useOpenUserProfileModal();
  const removeLabel = useTranslate({ id: 'remove_from_room' });
  const remove = () => {
    // The row shows the error.
    if (!loading) void removeMemberFromRoom(member.id).catch(() => undefined);
  };
  return (
    <StyledRow aria-busy={loading}>
      <StyledMember type="button" onClick={() => openUserProfileModal({ userId: member.id })}>
        <ProfileIcon user={member} />
        <StyledName>{member.displayName}</StyledName>
      </StyledMember>
      <StyledTag isAdmin={member.isRoomAdmin === true}>{member.isRoomAdmin ? 'Admin' : 'Member'}</StyledTag>
      {allowEdit && (
        <StyledRemoveButton
          type="button"
          aria-label={`${removeLabel}: ${member.displayName}`}
          title={removeLabel}
          isAlwaysVisible={getPhonePlatform() !== undefined}
          onClick={onFirstClick(remove)}
        >
          <Glyph icon={faXmark} />
        </StyledRemoveButton>
      )}
      {loading && <Loader size={30} />}
      {error && !loading && <StyledError fadeOutTimeout={3000}>Error ocurred</StyledError>}
    </StyledRow>
  );
}

const StyledRow = styled.li`
  position: relative;
  display: flex;
  align-items: center;
  gap: 0.5rem;
  padding: 0.25rem;
  &[aria-busy='true'] > :not([role='status']) {
    opacity: 0.5;
  }
`;

const StyledMember = styled.button`
  display: flex;
  flex: 1;
  align-items: center;
  gap: 0.5rem;
  min-width: 0;
  padding: 0;
  border: none;
  border-radius: 0.375rem;
  background: none;
  color: inherit;
  text-align: start;
  cursor: pointer;
  ${focusRing}
`;

const StyledName = styled(T6)`
  overflow: hidden;
  text-overflow: ellipsis;
  white-space: nowrap;
`;

const StyledTag = styled(T7, { shouldForwardProp: (name) => name !== 'isAdmin' })<{ isAdmin: boolean }>`
  padding: 0.125rem 0.375rem;
  border: 1px solid;
  border-radius: 0.375rem;
  color: ${({ theme, isAdmin }) => (isAdmin ? theme.color.accentText : theme.color.neutral[500])};
`;

const StyledRemoveButton = styled('button', { shouldForwardProp: (name) => name !== 'isAlwaysVisible' })<{
  isAlwaysVisible: boolean;
}>`
  display: flex;
  align-items: center;
  justify-content: center;
  flex: none;
  width: 1.5rem;
  height: 1.5rem;
  padding: 0;
  border: none;
  border-radius: 50%;
  background: ${({ theme }) => theme.color.primary};
  color: ${({ theme }) => theme.color.primaryText};
  cursor: pointer;
  ${focusRing}
  ${({ isAlwaysVisible }) =>
    !isAlwaysVisible &&
    mouseOnly(css`
      opacity: 0;
      [aria-busy='false']:hover > &,
      &:focus-visible {
        opacity: 1;
      }
    `)}
`;

const StyledError = styled(ErrorBox)`
  position: absolute;
  inset: 0;
  width: max-content;
  height: max-content;
`;
