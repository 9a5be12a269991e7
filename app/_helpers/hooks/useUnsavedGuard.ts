import type { PhraseId } from '__generated__/phrases';
import { useLatePrompt } from 'app/_helpers/router/leaveBlockers';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useAskBeforeUnload } from './useAskBeforeUnload';

/** Asks before unsaved changes are lost: when the member leaves the page, closes the dialog, or reloads. */
export function useUnsavedGuard(isChanged: () => boolean, question: PhraseId = 'unsaved_changes_label') {
  useLatePrompt(useTranslate({ id: question }), isChanged);
  useAskBeforeUnload(true, isChanged);
}
