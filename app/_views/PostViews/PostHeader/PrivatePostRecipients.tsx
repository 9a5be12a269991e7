/*
 * Lists the recipients of a private post, each with an avatar and a name that lead to the same
 * profile. PostHeader shows it in every mode, and nothing can be changed here.
 */
import { UserAvatar } from 'app/_components/elements';
import { ProfileOpener } from 'app/_components/elements/ProfileOpener';
import { usePostContextState } from 'app/_components/Post';
import styled from 'app/theme/styled';
import { UserDisplayName } from './UserDisplayName';

export function PrivatePostRecipients() {
  // A missing post or list counts as empty, so there is no placeholder for it.
  const recipients = usePostContextState().saved?.privatePostRecipients ?? [];
  return (
    <StyledRecipients>
      {recipients.map((member) => (
        <StyledRecipient key={member.id}>
          <ProfileOpener userId={member.id}>
            <UserAvatar user={member} size={24} />
          </ProfileOpener>
          <UserDisplayName user={member} />
        </StyledRecipient>
      ))}
    </StyledRecipients>
  );
}

/**
 * Remains a real list for screen readers, although it looks like a row of names that wraps.
 */
const StyledRecipients = styled.ul`
  display: flex;
  flex-wrap: wrap;
  gap: 0.25rem 0.75rem;
  margin: 0;
  padding: 0;
  list-style: none;
`;

const StyledRecipient = styled.li`
  display: flex;
  align-items: center;
  gap: 0.375rem;
`;
