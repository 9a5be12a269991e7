import type { SubscriptionsDetailsFieldsFragment } from '__generated__/operations';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { StyledContainer, StyledHeaderLabel } from '../styledComponents';
import { MemberSection } from './MemberSection';

interface MemberSubscriptionsProps {
  userId: number;
  memberSubscriptions: SubscriptionsDetailsFieldsFragment['users'];
}

export function MemberSubscriptions({ userId, memberSubscriptions }: MemberSubscriptionsProps) {
  return (
    <StyledContainer>
      <StyledHeaderLabel as="h3">
        <Translate id="profile_member_subs" />
      </StyledHeaderLabel>
      {memberSubscriptions.map((user) => (
        <MemberSection key={user.id} userId={userId} user={user} />
      ))}
    </StyledContainer>
  );
}
