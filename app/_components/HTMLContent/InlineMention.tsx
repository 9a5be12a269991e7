/*
 * Turns a mention into a button by searching for a user with its text and taking the first result.
 * The search sits in a component of its own, so that it doesn't run for a reader who isn't signed
 * in.
 */
import { SearchType } from '__generated__/globalTypes';
import { useOpenUserProfileModal } from 'app/_components/Modals/hooks';
import { isLoggedIn } from 'app/_helpers/auth';
import { useSearch } from 'app/graphql/hooks/search';
import { bareButton } from 'app/theme/bareButton';
import styled from 'app/theme/styled';
import { T7 } from 'app/theme/typography';

interface InlineMentionProps {
  /** The text of the mention, starting with "@". */
  text: string;
}

/** A mention, which opens the member's profile. If it matches nobody, it stays plain text. */
export function InlineMention({ text }: InlineMentionProps) {
  return isLoggedIn() ? <FoundMember text={text} /> : text;
}

function FoundMember({ text }: InlineMentionProps) {
  const { data } = useSearch({ type: SearchType.user, searchText: text });
  const { openUserProfileModal } = useOpenUserProfileModal();
  // Without a result this is NaN, which the next check treats like 0, so the mention stays text
  // until a user is found.
  const userId = Number(data[0]?.typeSpecificProps.id);
  if (!userId) return text;
  return (
    <StyledMention type="button" onClick={() => openUserProfileModal({ userId })}>
      <T7>{text}</T7>
    </StyledMention>
  );
}

const StyledMention = styled.button`
  ${bareButton}
  padding: 0 0.25rem;
  border-radius: 0.25rem;
  background: ${({ theme }) => theme.color.neutral[50]};
  user-select: text;
`;
