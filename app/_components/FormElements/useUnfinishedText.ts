import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { useEffect } from 'react';
import type { FramedControlProps } from './withWrapper';

/** The button that the member leaves the field for mustn't move away from under their finger. */
const A_PRESS = 200;

/**
 * For an input whose text can't be stored as it stands; `message` says why, and is left out when it can. The browser holds
 * back the form around it, and `ValidationWrapper` the post. The field says so once it is left, not with every key.
 */
export function useUnfinishedText(message: string | undefined, onError: FramedControlProps['onError']) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: with another text, what was said is over
  useEffect(() => onError?.(), [message, onError]);
  const complain = useDebounce(() => message && onError?.({ message }), A_PRESS);
  return {
    ref: (input: HTMLInputElement | null) => input?.setCustomValidity(message ?? ''),
    complain,
  };
}

/** The first field there whose text can't be stored: marked by the hook, or not even readable for the browser. */
export const findUnfinished = (place: Element | null) =>
  [...(place?.querySelectorAll('input') ?? [])].find(
    ({ validity }) => validity.customError || validity.badInput,
  );

/** For what saves fields that no form stands around: leads to the one that holds this back, and tells whether one does. */
export function showUnfinished(place: Element | null) {
  const input = findUnfinished(place);
  input?.reportValidity();
  return input !== undefined;
}
