/*
 * Turns a member's addresses into a single profile attribute, or renders nothing if there are none
 * to show.
 */
import { faEnvelope } from '@fortawesome/free-solid-svg-icons/faEnvelope';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import type { MemberProfile } from 'app/graphql/hooks/user/query/useMemberProfile';
import { UserProfileAttribute } from './UserProfileAttribute';

/** The email addresses that the member shows to colleagues. */
export function ProfileEmails({ email, emails }: Pick<MemberProfile, 'email' | 'emails'>) {
  // The list takes precedence whenever it exists, even if the filter leaves it empty. The single
  // address is used only when there is no list.
  const shown = emails
    ? emails.filter(({ valid, showInProfile }) => valid && showInProfile).map(({ address }) => address)
    : [email].filter(Boolean);
  if (shown.length === 0) return null;
  return <UserProfileAttribute icon={faEnvelope} label={<Translate id="email" />} value={shown.join('\n')} />;
}
