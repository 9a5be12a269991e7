/*
 * Shows a name that opens a profile in a modal. It needs just an id and a name, so authors and
 * recipients can both be passed.
 */
import { useOpenUserProfileModal } from 'app/_components/Modals/hooks';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';

/** A member's name, which opens the member's profile. */
export function UserDisplayName({ user }: { user: { id: number; displayName?: string | null } }) {
  const { openUserProfileModal } = useOpenUserProfileModal();
  return (
    <StyledName type="button" onClick={() => openUserProfileModal({ userId: user.id })}>
      {user.displayName}
    </StyledName>
  );
}

/**
 * A button, since a click opens a modal and doesn't lead to another page. The styles make it look
 * like text and let long names break.
 */
const StyledName = styled(T6.withComponent('button'))`
  max-width: 100%;
  padding: 0;
  border: none;
  background: none;
  color: inherit;
  font-weight: bold;
  text-align: start;
  overflow-wrap: anywhere;
  cursor: pointer;
  ${focusRing}
  &:hover {
    text-decoration: underline;
  }
`;
