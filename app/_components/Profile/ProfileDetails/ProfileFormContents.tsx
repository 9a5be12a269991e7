import { faTag } from '@fortawesome/free-solid-svg-icons/faTag';
import { ModeType, useProfileContext } from 'app/_components/Profile/ProfileContext';
import { useForm } from 'app/graphql/hooks/forms';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import type { MemberProfile } from 'app/graphql/hooks/user/query/useMemberProfile';
import { CustomFieldUserProfileAttribute } from './CustomFieldUserProfileAttribute';
import { ProfileEmails } from './ProfileEmails';
import { ProfileForm } from './ProfileForm';
import { UserProfileAttribute } from './UserProfileAttribute';

/** The fields of the organisation's profile form, to read or to fill in. */
export function ProfileFormContents({ user }: { user: MemberProfile }) {
  const { mode } = useProfileContext();
  const { data: form } = useForm({ formId: user.form?.id });
  if (!form) return null;
  if (mode === ModeType.view)
    return (
      <>
        <ProfileEmails email={user.email} emails={user.emails} />
        {form.fields.map((field) => (
          <CustomFieldUserProfileAttribute key={field.id} field={field} user={user} />
        ))}
        {user.alias && (
          <UserProfileAttribute icon={faTag} label={<Translate id="tag" />} value={`@${user.alias}`} />
        )}
      </>
    );
  return <ProfileForm user={user} fields={form.fields} />;
}
