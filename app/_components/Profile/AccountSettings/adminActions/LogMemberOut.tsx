/*
 * Logs a member out of all devices through `MemberAction`, which runs the mutation on the click
 * itself because no `question` is given, and shows the refusal toast if the answer is false or
 * missing.
 */
import { faRightFromBracket } from '@fortawesome/free-solid-svg-icons/faRightFromBracket';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { useLogUserOutOfAllDevices } from 'app/graphql/hooks/user/mutations/useLogUserOutOfAllDevices';
import type { MemberProfile } from 'app/graphql/hooks/user/query/useMemberProfile';
import { MemberAction } from './MemberAction';

export function LogMemberOut({ user }: { user: MemberProfile }) {
  const { logUserOutOfAllDevices } = useLogUserOutOfAllDevices({ userId: user.id });
  return (
    <MemberAction
      label={<Translate id="profile_log_member_out" />}
      icon={faRightFromBracket}
      run={async () => (await logUserOutOfAllDevices()).data?.logUserOutOfAllDevices}
      success="Member has been loggedOut of all devices."
    />
  );
}
