import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { useEffect } from 'react';
import type { FramedControlProps } from './withWrapper';

/** In milliseconds. Showing the error at once could move the button that the member is about to click. */
const ERROR_DELAY = 200;

/**
 * For an input whose text can't be stored as it is. `message` is the reason, or undefined for valid text. It blocks
 * the surrounding form, or `ValidationWrapper` for posts. The error shows when the field loses focus, not on every
 * keystroke.
 */
export function useUnfinishedText(message: string | undefined, onError: FramedControlProps['onError']) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: removes the shown error whenever the message changes
  useEffect(() => onError?.(), [message, onError]);
  const showError = useDebounce(() => message && onError?.({ message }), ERROR_DELAY);
  return {
    ref: (input: HTMLInputElement | null) => input?.setCustomValidity(message ?? ''),
    showError,
  };
}

/** Finds the first field whose text can't be stored: marked by the hook, or invalid for the browser. */
export const findUnfinished = (container: Element | null) =>
  [...(container?.querySelectorAll('input') ?? [])].find(
    ({ validity }) => validity.customError || validity.badInput,
  );

/** For fields that are saved without a form: focuses the first invalid field, and returns whether there is one. */
export function showUnfinished(container: Element | null) {
  const input = findUnfinished(container);
  input?.reportValidity();
  return input !== undefined;
}
