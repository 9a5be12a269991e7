/*
 * Resets a member's tutorials without asking first, for administrators and other viewers alike.
 * The mutation's result is reduced to true or false because `MemberAction` judges success by that,
 * so an empty result counts as a refusal.
 */
import { faChalkboardUser } from '@fortawesome/free-solid-svg-icons/faChalkboardUser';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { useResetClientTutorials } from 'app/graphql/hooks/user/mutations/useResetClientTutorials';
import type { MemberProfile } from 'app/graphql/hooks/user/query/useMemberProfile';
import { MemberAction } from './MemberAction';

export function ResetTutorials({ user }: { user: MemberProfile }) {
  const { resetClientTutorials } = useResetClientTutorials({ userId: user.id });
  return (
    <MemberAction
      label="Reset tutorials"
      icon={faChalkboardUser}
      run={async () => Boolean((await resetClientTutorials()).data?.resetClientTutorials)}
      success={<Translate id="reset_tutorials_success" />}
    />
  );
}
