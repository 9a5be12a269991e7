/*
 * Shows a followed member as a row that can be removed.
 */
import type { SubscriptionsDetailsFieldsFragment } from '__generated__/operations';
import { RemovableRow } from 'app/_components/Profile/SubscriptionsSettings/RemovableRow';
import { UserItem } from 'app/_views/ListViews/ListItems/User';

interface MemberSectionProps {
  userId: number;
  user: SubscriptionsDetailsFieldsFragment['users'][number];
}

export function MemberSection({ userId, user }: MemberSectionProps) {
  // Uses || because ?? would keep an empty display name instead of going on to the alias.
  const name = user.displayName || user.alias || '';
  return (
    <RemovableRow userId={userId} type="members" subscriptionId={user.id} name={name}>
      <UserItem {...user} clickable={false} />
    </RemovableRow>
  );
}
