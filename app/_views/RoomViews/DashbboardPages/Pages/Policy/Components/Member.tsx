/*
 * Renders a member with their progress through the room's policies, and a footer that can show the
 * policies themselves.
 */
import { UserProgressListItem } from 'app/_components/SharedDashboardComponents';
import type { usePolicyDashboard } from 'app/graphql/hooks/dashboards/query/usePolicyDashboard';
import { memo, useCallback } from 'react';
import { MemberPolicies } from './MemberPolicies';

/**
 * Derived from the query's result, so it follows changes there.
 */
type PolicyMember = NonNullable<ReturnType<typeof usePolicyDashboard>['data']['users']>[number];

/** A member's row, which expands to the policies of the room. */
export const Member = memo(function Member({ member }: { member: PolicyMember }) {
  const { id, typeSpecificProps } = member;
  // Must stay the same function between renders: React would treat a new one as another component
  // and remount MemberPolicies, losing its state.
  const Component = useCallback(() => <MemberPolicies userId={id} />, [id]);
  return (
    <UserProgressListItem
      user={member}
      progress={{
        total: typeSpecificProps?.policyCount,
        completed: typeSpecificProps?.accepted,
        labelId: 'complete_total_policy_desc',
      }}
      showFooter
      footer={{ showLabelId: 'show_policies', hideLabelId: 'hide_policies', Component }}
    />
  );
});
