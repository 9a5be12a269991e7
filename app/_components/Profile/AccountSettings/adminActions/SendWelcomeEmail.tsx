/*
 * Sends a member the welcome email. Because a `question` is given, `MemberAction` opens a dialog
 * first and runs the mutation from there; the success toast needs a true answer, not merely a
 * finished request.
 */
import { faEnvelope } from '@fortawesome/free-solid-svg-icons/faEnvelope';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { useSendWelcomeEmail } from 'app/graphql/hooks/user/mutations/useSendWelcomeEmail';
import type { MemberProfile } from 'app/graphql/hooks/user/query/useMemberProfile';
import { MemberAction } from './MemberAction';

export function SendWelcomeEmail({ user }: { user: MemberProfile }) {
  const { sendWelcomeEmail } = useSendWelcomeEmail({ userId: user.id });
  return (
    <MemberAction
      label={<Translate id="profile_send_welcome_email" />}
      icon={faEnvelope}
      question="Are you sure you want to send welcome email?"
      run={async () => (await sendWelcomeEmail()).data?.sendWelcomeEmail}
      success="Welcome Email successfully sent."
    />
  );
}
