import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useIsPainted } from 'app/_helpers/hooks/useIsPainted';
import { type ReactNode, Suspense } from 'react';

interface LatePartProps {
  /** Whether the member has opened it. */
  isOpen?: boolean;
  children: ReactNode;
}

/** A part of the app shell that is hidden at first. Its code loads after the first paint, or when it opens. */
export function DeferredPart({ isOpen = false, children }: LatePartProps) {
  const isPainted = useIsPainted();
  const { enqueueError } = useErrorSnackbar();
  if (!isPainted && !isOpen) return null;
  return (
    <ErrorBoundary
      isSilent
      resetKey={String(isOpen)}
      onError={(_hasFailed, error) => error && isOpen && enqueueError(error.message)}
    >
      <Suspense fallback={null}>{children}</Suspense>
    </ErrorBoundary>
  );
}
