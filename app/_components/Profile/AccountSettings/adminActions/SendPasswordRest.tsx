/*
 * Sends a member the password reset email once the question is confirmed. `AccountSettings`
 * renders it just for members with `localAuth` and shows an explanation to administrators
 * otherwise, so the condition is not repeated here.
 */
import { faKey } from '@fortawesome/free-solid-svg-icons/faKey';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { useSendPasswordResetEmail } from 'app/graphql/hooks/user/mutations/useSendPasswordResetEmail';
import type { MemberProfile } from 'app/graphql/hooks/user/query/useMemberProfile';
import { MemberAction } from './MemberAction';

export function SendPasswordRest({ user }: { user: MemberProfile }) {
  const { sendPasswordResetEmail } = useSendPasswordResetEmail({ userId: user.id });
  return (
    <MemberAction
      label={<Translate id="profile_send_password_reset" />}
      icon={faKey}
      question="Are you sure you want to send password reset email?"
      run={async () => (await sendPasswordResetEmail()).data?.sendPasswordResetEmail}
      success="Reset password email successfully sent."
    />
  );
}
