import { useEffect, useRef } from 'react';

/** For a save button that is hidden while saving: returns the focus to it if the save fails. */
export function useFocusAfterSave(isSaving: boolean) {
  const wasSaving = useRef(isSaving);
  const button = useRef<HTMLButtonElement>(null);
  useEffect(() => {
    if (wasSaving.current && !isSaving) button.current?.focus();
    wasSaving.current = isSaving;
  }, [isSaving]);
  return button;
}
