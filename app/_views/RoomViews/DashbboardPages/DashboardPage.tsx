import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { FailedLoad } from 'app/_components/elements/Error/FailedLoad';
import { useRoomPostListContext } from 'app/_views/ListViews/Context/RoomPostListContext';
import { useDrawerContext } from 'app/navigation/DrawerContext';
import { Suspense } from 'react';
import { dashboardPageMap } from './dashboardPageMap';

/** The dashboard page that the URL names, or else the room's default page. */
export function DashboardPage() {
  const { dashboardPage, renderComponent, roomId, error, refetch } = useRoomPostListContext();
  const isMobile = useDrawerContext()?.isMobile;
  const Page = dashboardPageMap[dashboardPage];
  // On a wide screen, the list beside it shows the error.
  if (!renderComponent && error && isMobile) return <FailedLoad error={error} onRetry={refetch} />;
  return (
    // Resets the error when another room or page is opened.
    <ErrorBoundary resetKey={`${roomId} ${dashboardPage}`}>
      <Suspense fallback={<div />}>{renderComponent && Page && <Page />}</Suspense>
    </ErrorBoundary>
  );
}
