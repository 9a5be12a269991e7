import { type FocusEvent, useEffect, useRef } from 'react';

/**
 * Moves focus to the details when they slide in, and back to its place in the list. The hidden pane can't be focused.
 */
export function useFocusOnShown(showDetails: boolean) {
  const slides = useRef<HTMLDivElement>(null);
  const placeInList = useRef<HTMLElement>(null);
  const wereDetailsShown = useRef(showDetails);

  useEffect(() => {
    if (wereDetailsShown.current === showDetails) return;
    wereDetailsShown.current = showDetails;
    const [list, details] = slides.current?.querySelectorAll<HTMLElement>(':scope > *') ?? [];
    const focusTarget = placeInList.current?.isConnected ? placeInList.current : list;
    const [gone, shown] = showDetails ? [list, details] : [details, focusTarget];
    const { activeElement, body } = document;
    if (activeElement === body || gone?.contains(activeElement)) shown?.focus({ preventScroll: true });
  }, [showDetails]);

  const noteFocus = ({ target }: FocusEvent<HTMLElement>) => {
    placeInList.current = target;
  };
  return { slides, noteFocus };
}
