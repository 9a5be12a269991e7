/*
 * Shows a member in the suggestion menu as a small avatar with a name.
 */
import { UserAvatar } from 'app/_components/elements/UserAvatar';
import type { SearchEntity } from 'app/graphql/hooks/search/searchEntity';
import styled from 'app/theme/styled';

export function MemberSuggestion({ member }: { member: SearchEntity }) {
  // The cast lets each field be missing. Without a `displayName`, the entity's `label` is shown,
  // but an empty `displayName` stays empty.
  const { displayName, avatarSrc, alias } = member.typeSpecificProps as Record<string, string | undefined>;
  return (
    <StyledMember>
      <UserAvatar user={{ displayName, avatarSrc, alias }} size={22} />
      <span>{displayName ?? member.label}</span>
    </StyledMember>
  );
}

const StyledMember = styled.span`
  display: flex;
  align-items: center;
  gap: 6px;
  font-size: 13px;
  line-height: 13px;
`;
