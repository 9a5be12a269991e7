/*
 * Offers to reactivate a disabled member, after a confirmation. Success means that the server
 * returns `disabled` as exactly false; a missing result compares as not equal and so ends in the
 * refusal message of `MemberAction`.
 */
import { faUserCheck } from '@fortawesome/free-solid-svg-icons/faUserCheck';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { useReactivateUser } from 'app/graphql/hooks/user/mutations/useReactivateUser';
import type { MemberProfile } from 'app/graphql/hooks/user/query/useMemberProfile';
import { MemberAction } from './MemberAction';

export function ReactivateUser({ user }: { user: MemberProfile }) {
  const { reactivateUser } = useReactivateUser({ userId: user.id });
  // Keeps this button and `DisableMember` from showing together, as they test the same flag in
  // opposite ways.
  if (!user.disabled) return null;
  return (
    <MemberAction
      label={<Translate id="reactivate_user" />}
      icon={faUserCheck}
      question={<Translate id="reactivate_user_confirmation" />}
      run={async () => (await reactivateUser()).data?.reactivateUser.disabled === false}
      success={<Translate id="user_reactivated" />}
    />
  );
}
