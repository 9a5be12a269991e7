/*
 * Derives the status line of the draft from the post context. The one thing it remembers itself is
 * whether a save has ended since mounting, because the context only tells whether one is running
 * now.
 */
import { faCircleExclamation } from '@fortawesome/free-solid-svg-icons/faCircleExclamation';
import { Loader } from 'app/_components/elements';
import { hasInput } from 'app/_components/Post/PostContext/hasInput';
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { useTheme } from 'app/theme/useTheme';
import { useState } from 'react';
import { DraftSavedLabel } from './DraftSavedLabel';
import { StatusItem } from './StatusItem';

/** Whether the draft is being saved, unsaved, saved, or couldn't be saved. */
export function PostDraftStatus() {
  const { savingDraft, isPostEdited, saved, errorSaving, state, preFilledPost } = usePostContextState();
  const { primary, neutral } = useTheme().color;

  const [wasSaving, setWasSaving] = useState(savingDraft);
  const [showSaved, setShowSaved] = useState(false);
  // Setting state while rendering is allowed here because the condition is false on the next pass.
  // A change from true to false means that a save has just ended, whether it succeeded or not, so
  // errorSaving is checked separately below.
  if (wasSaving !== savingDraft) {
    setWasSaving(savingDraft);
    if (wasSaving) setShowSaved(true);
  }

  // With a saved draft, edits count as unsaved; without one, any input beyond the prefilled post
  // does.
  const hasUnsaved = !savingDraft && (saved ? isPostEdited : hasInput(state, preFilledPost));
  return (
    <>
      {savingDraft && <Loader size={25} isRelative noPadding text={<Translate id="saving_draft" />} />}
      {hasUnsaved && (
        <StatusItem icon={faCircleExclamation} color={primary}>
          <Translate id="unsaved_draft" />
        </StatusItem>
      )}
      {showSaved && !savingDraft && !hasUnsaved && !errorSaving && <DraftSavedLabel />}
      {errorSaving && (
        <StatusItem icon={faCircleExclamation} color={neutral[600]}>
          <Translate id="error_saving_draft" />
        </StatusItem>
      )}
    </>
  );
}
