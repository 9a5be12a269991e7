import { useFailureToast } from 'app/_components/ToastNotifications/useFailureToast';
import { type RefObject, useEffect, useState } from 'react';
import { printElement } from './printElement';

/** In milliseconds. Browsers don't report when the print dialog has opened. */
const TIME_FOR_DIALOG = 800;

/** Prints one element of the page. */
export function usePostPrinter({
  printableContentRef,
}: {
  printableContentRef: RefObject<HTMLElement | null>;
}) {
  const [clicks, setClicks] = useState(0);
  const [loading, setLoading] = useState(false);
  const toastFailure = useFailureToast();
  // biome-ignore lint/correctness/useExhaustiveDependencies: each click restarts the timer
  useEffect(() => {
    const timer = window.setTimeout(() => setLoading(false), TIME_FOR_DIALOG);
    return () => window.clearTimeout(timer);
  }, [clicks]);
  const onPrint = () => {
    if (!printableContentRef.current) return;
    setClicks((before) => before + 1);
    setLoading(true);
    void toastFailure(printElement(printableContentRef.current));
  };
  return { onPrint, loading };
}
