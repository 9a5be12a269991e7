import { useOpenUserProfileModal } from 'app/_components/Modals/hooks';
import type { ChatUser } from 'app/graphql/hooks/chat';
import { bareButton } from 'app/theme/bareButton';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { T5 } from 'app/theme/typography';

/** Opens the member's profile. */
export function UserName({ user: { id, displayName } }: { user: Pick<ChatUser, 'displayName' | 'id'> }) {
  const { openUserProfileModal } = useOpenUserProfileModal();
  return (
    <StyledName type="button" onClick={() => openUserProfileModal({ userId: id })}>
      <T5>{displayName}</T5>
    </StyledName>
  );
}

const StyledName = styled.button`
  ${bareButton}
  overflow: hidden;
  color: ${({ theme }) => theme.color.accentText};
  text-overflow: ellipsis;
  white-space: nowrap;
  ${focusRing}
`;
