import { useEffect, useRef } from 'react';

/** For the button of a save that hides it meanwhile: after a failure the keyboard goes on where it was. */
export function useFocusAfterSave(isSaving: boolean) {
  const wasSaving = useRef(isSaving);
  const button = useRef<HTMLButtonElement>(null);
  useEffect(() => {
    if (wasSaving.current && !isSaving) button.current?.focus();
    wasSaving.current = isSaving;
  }, [isSaving]);
  return button;
}
