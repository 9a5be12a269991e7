/*
 * Offers to disable a member, after a confirmation through `MemberAction`. After success `onDone`
 * calls `leaveList`, which closes the profile if it is open beside a list and has that list
 * fetched again.
 */
import { faUserXmark } from '@fortawesome/free-solid-svg-icons/faUserXmark';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { useDisableUser } from 'app/graphql/hooks/user/mutations/useDisableUser';
import type { MemberProfile } from 'app/graphql/hooks/user/query/useMemberProfile';
import { useSplitPaneContext } from 'app/navigation/SplitPane/SplitPaneContext';
import { useLocation, useNavigate } from 'react-router';
import { MemberAction } from './MemberAction';

export function DisableMember({ user }: { user: MemberProfile }) {
  const { disableUser } = useDisableUser({ userId: user.id });
  const { setShouldRefetchList } = useSplitPaneContext();
  const { pathname, search } = useLocation();
  const navigate = useNavigate();
  // There is nothing left to disable; `ReactivateUser` appears under the opposite condition.
  if (user.disabled) return null;

  /** Closes a profile beside a list, since the list may no longer contain the member. */
  const leaveList = () => {
    // For member 42, `/groups/5/members/42` is cut to `/groups/5`. The leading slash belongs to
    // the match, so member 2 does not match a path ending in `/members/42`.
    const path = `/members/${user.id}`;
    if (!pathname.endsWith(path)) return;
    setShouldRefetchList(true);
    // `search` is passed along because navigating with a pathname alone would drop the query
    // string.
    void navigate({ pathname: pathname.slice(0, -path.length), search });
  };
  return (
    <MemberAction
      label={<Translate id="disable_member" />}
      icon={faUserXmark}
      question="Disabling a member is permanent. Are you sure you want to disable this member."
      run={async () => (await disableUser()).data?.disableUser.disabled ?? false}
      success={`User: "${user.displayName}" has been disabled.`}
      onDone={leaveList}
    />
  );
}
