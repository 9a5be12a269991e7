import { faTag } from '@fortawesome/free-solid-svg-icons/faTag';
import { Error as ErrorBox } from 'app/_components/elements';
import { ModeType, useProfileContext } from 'app/_components/Profile/ProfileContext';
import { useForm, useRefetchForm } from 'app/graphql/hooks/forms';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import type { MemberProfile } from 'app/graphql/hooks/user/query/useMemberProfile';
import { useEffect } from 'react';
import { CustomFieldUserProfileAttribute } from './CustomFieldUserProfileAttribute';
import { ProfileEmails } from './ProfileEmails';
import { ProfileForm } from './ProfileForm';
import { UserProfileAttribute } from './UserProfileAttribute';

/** The fields of the tenant's profile form, read-only or editable. */
export function ProfileFormContents({ user }: { user: MemberProfile }) {
  const { mode } = useProfileContext();
  const formId = user.form?.id;
  const { loading, data: form, error } = useForm({ formId });
  const refetchForm = useRefetchForm();
  // An administrator may have changed the form since it was loaded.
  useEffect(() => {
    if (formId) refetchForm(formId);
  }, [formId, refetchForm]);
  // Reserves space, so that the buttons below don't jump when the fields appear.
  if (!form && loading) return <div style={{ height: '100vh' }} />;
  if (!form) return error && <ErrorBox error={error} />;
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
