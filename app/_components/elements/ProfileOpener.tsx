import { useOpenUserProfileModal } from 'app/_components/Modals/hooks/useOpenUserProfileModal';
import { bareButton } from 'app/theme/bareButton';
import styled from 'app/theme/styled';
import type { ReactNode } from 'react';

/**
 * Opens a member's profile on a click on their picture. Keyboard and screen reader users have the link in the name
 * beside it.
 */
export function ProfileOpener({ userId, children }: { userId: number; children: ReactNode }) {
  const { openUserProfileModal } = useOpenUserProfileModal();
  return (
    <StyledOpener type="button" tabIndex={-1} aria-hidden onClick={() => openUserProfileModal({ userId })}>
      {children}
    </StyledOpener>
  );
}

const StyledOpener = styled.button`
  ${bareButton}
  flex: none;
`;
