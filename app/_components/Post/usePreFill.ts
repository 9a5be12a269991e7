import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useEffect } from 'react';

interface PreFill {
  savedValue: unknown;
  editedValue: unknown;
  preFilledValue: unknown;
  apply: (value: string) => void;
}

/** Sets the pre-filled value of a new post once, if the field is empty. */
export function usePreFill(preFill: PreFill) {
  const latest = useLatest(preFill);
  useEffect(() => {
    const { savedValue, editedValue, preFilledValue, apply } = latest.current;
    const isFree = !savedValue && editedValue === undefined;
    if (isFree && typeof preFilledValue === 'string' && preFilledValue) apply(preFilledValue);
  }, [latest]);
}
