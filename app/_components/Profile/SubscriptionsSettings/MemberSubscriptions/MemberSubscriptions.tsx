/*
 * Lists the followed members under a heading whose text also labels the list. LongList gets the
 * items and a function that renders one of them.
 */
import type { SubscriptionsDetailsFieldsFragment } from '__generated__/operations';
import { LongList } from 'app/_components/LongList';
import {
  StyledContainer,
  StyledHeaderLabel,
} from 'app/_components/Profile/SubscriptionsSettings/styledComponents';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { MemberSection } from './MemberSection';

interface MemberSubscriptionsProps {
  userId: number;
  memberSubscriptions: SubscriptionsDetailsFieldsFragment['users'];
}

export function MemberSubscriptions({ userId, memberSubscriptions }: MemberSubscriptionsProps) {
  const label = useTranslate({ id: 'profile_member_subs' });
  // The name includes the user's id, so that lists of different users are kept apart: for user 5
  // it is "followed-members-5".
  return (
    <StyledContainer>
      <StyledHeaderLabel as="h3">{label}</StyledHeaderLabel>
      <LongList name={`followed-members-${userId}`} label={label} items={memberSubscriptions}>
        {(user) => <MemberSection userId={userId} user={user} />}
      </LongList>
    </StyledContainer>
  );
}
