/*
 * Shows the member held in the profile context, with tabs if editing is allowed and as plain
 * details otherwise. The context provider wraps the component itself, so the hook inside can read
 * it. The current mode also decides whether attachments below are in edit or view mode.
 */
import { Error as ErrorBox, Loader } from 'app/_components/elements';
import { InFlightAttachmentsContextProvider } from 'app/_components/Post/fieldTypes/FileAttachments/InFlightAttachmentsContext';
import { PostContextMode } from 'app/_components/Post/PostContext/types';
import { useUnsavedGuard } from 'app/_helpers/hooks/useUnsavedGuard';
import styled from 'app/theme/styled';
import { ModeType, useProfileContext, withProfileContextProvider } from './ProfileContext';
import { ProfileDetails } from './ProfileDetails';
import { UserSettingsEditMode } from './UserSettingsEditMode';

/** A member's profile page, including all settings for those who may change them. */
export const UserSettings = withProfileContextProvider(() => {
  const { loading, error, user, allowEdit, mode, state } = useProfileContext();
  // Counts keys and doesn't compare values, so a field that was changed back still counts as long
  // as its key is in the state.
  const isChanged = mode === ModeType.edit && Object.keys(state).length > 0;
  // Must stay above the early return, because React needs the same hooks in the same order on
  // every render.
  useUnsavedGuard(() => isChanged, 'profile_edits_unsaved');
  // Loading matters only while there is no user, so a reload with a user present keeps the page
  // and its inputs mounted.
  if (!user) {
    return loading ? <Loader isRelative size={40} text="Loading profile" /> : <ErrorBox error={error} />;
  }
  return (
    <InFlightAttachmentsContextProvider
      mode={mode === ModeType.edit ? PostContextMode.edit : PostContextMode.view}
    >
      <StyledCard>
        {allowEdit ? <UserSettingsEditMode user={user} /> : <ProfileDetails user={user} />}
      </StyledCard>
    </InFlightAttachmentsContextProvider>
  );
});

const StyledCard = styled.div`
  width: 37.5rem;
  max-width: 100%;
  height: 100%;
  margin: 0 auto;
`;
