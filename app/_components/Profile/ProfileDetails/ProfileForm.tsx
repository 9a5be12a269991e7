import { Input } from 'app/_components/FormElements';
import { useFlushes } from 'app/_components/Post/PostContext/useFlushes';
import { NO_POST, PostContext } from 'app/_components/Post/PostContext/usePostContextState';
import { ProfileContextActionType, useProfileContext } from 'app/_components/Profile/ProfileContext';
import { keepToastsAbove } from 'app/_components/ToastNotifications/keepToastsAbove';
import type { FormField } from 'app/graphql/hooks/forms/getForm';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import type { MemberProfile } from 'app/graphql/hooks/user/query/useMemberProfile';
import styled from 'app/theme/styled';
import { useMemo } from 'react';
import { CustomFieldUserProfileInput } from './CustomFieldUserProfileInput';
import { SaveProfileButton } from './SaveProfileButton';

interface ProfileFormProps {
  user: MemberProfile;
  fields: readonly FormField[];
}

/** The form to edit a profile. Unsaved changes are kept when the member switches tabs. */
export function ProfileForm({ user, fields }: ProfileFormProps) {
  const { state, dispatch } = useProfileContext();
  const { addFlush, flushInputs } = useFlushes();
  // The field editors are those of posts, and register their debounced changes in the same way.
  const noPost = useMemo(() => ({ ...NO_POST, addFlush }), [addFlush]);
  return (
    <PostContext value={noPost}>
      <Input
        padded
        label={<Translate id="first_name" />}
        defaultValue={state.firstName ?? user.firstName ?? ''}
        onChange={({ target }) =>
          dispatch({ type: ProfileContextActionType.setFirstName, firstName: target.value })
        }
      />
      <Input
        padded
        label={<Translate id="last_name" />}
        defaultValue={state.lastName ?? user.lastName ?? ''}
        onChange={({ target }) =>
          dispatch({ type: ProfileContextActionType.setLastName, lastName: target.value })
        }
      />
      {fields.map((field) => (
        <CustomFieldUserProfileInput key={field.id} field={field} user={user} />
      ))}
      <StyledEnd ref={keepToastsAbove}>
        <SaveProfileButton userId={user.id} flushInputs={flushInputs} />
      </StyledEnd>
    </PostContext>
  );
}

/** Extends into the space below the form, to the bottom of the window. */
const StyledEnd = styled.div`
  margin-bottom: -1rem;
  padding-bottom: 1rem;
`;
