/*
 * Sends the edits held in the profile context and returns to view mode once they are saved. The
 * order matters: debounced inputs are flushed first, and only then is the state read and sent.
 * After a validation or server error, the edits and the mode are left alone, so the member can try
 * again.
 */
import { faChevronRight } from '@fortawesome/free-solid-svg-icons/faChevronRight';
import { Button } from 'app/_components/FormElements';
import { useInFlightAttachments } from 'app/_components/Post/fieldTypes/FileAttachments/InFlightAttachmentsContext';
import type { ValidationError } from 'app/_components/Post/PostContext/types';
import {
  ModeType,
  ProfileContextActionType,
  useProfileContext,
} from 'app/_components/Profile/ProfileContext';
import { SavingToast } from 'app/_components/ToastNotifications';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useUpdateUserProfile } from 'app/graphql/hooks/user/mutations/useUpdateUserProfile';

interface SaveProfileButtonProps {
  userId: number;
  /** Makes debounced inputs report their last changes, and returns their errors. */
  flushInputs: () => readonly ValidationError[];
}

/** Saves the changes to a profile. Waits for files that are still uploading. */
export function SaveProfileButton({ userId, flushInputs }: SaveProfileButtonProps) {
  // A function is needed instead of the state itself: a value captured at render would miss what
  // flushInputs has just reported, and any typing during the request.
  const { getState, setMode, dispatch } = useProfileContext();
  const { updateUserProfile, loading } = useUpdateUserProfile({ userId });
  const hasPendingFileUploads = useInFlightAttachments()?.hasPendingFileUploads;
  const { enqueueError } = useErrorSnackbar();
  const savingText = useTranslate({ id: 'updating_profile' });

  const save = async () => {
    // Takes the first error only, so one message is shown at a time even if several inputs have
    // problems.
    const [problem] = flushInputs();
    if (problem) return void enqueueError(problem.message);
    const sent = getState();
    try {
      await updateUserProfile(sent);
    } catch (error) {
      return void enqueueError((error as Error).message);
    }
    // Keeps the changes that were made while the save was in flight.
    if (getState() !== sent) return;
    // Reached only if the state is still the object that was sent. The comparison is by reference,
    // so it relies on the context replacing that object on a change, not mutating it.
    dispatch({ type: ProfileContextActionType.resetState });
    setMode(ModeType.view);
  };
  return (
    <>
      {loading && <SavingToast message={`${savingText}...`} />}
      <Button
        text={<Translate id="save_changes" />}
        rightIcon={faChevronRight}
        disabled={loading || hasPendingFileUploads}
        onClick={() => void save()}
      />
    </>
  );
}
