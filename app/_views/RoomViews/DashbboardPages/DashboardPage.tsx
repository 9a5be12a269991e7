import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { FailedLoad } from 'app/_components/elements/Error/FailedLoad';
import { useRoomPostListContext } from 'app/_views/ListViews/Context/RoomPostListContext';
import { useDrawerContext } from 'app/navigation/DrawerContext';
import { Suspense } from 'react';
import { dashboardPageMap } from './dashboardPageMap';

/** The page of the room that the address asks for, or else the room's own choice. */
export function DashboardPage() {
  const { dashboardPage, renderComponent, roomId, error, refetch } = useRoomPostListContext();
  const isMobile = useDrawerContext()?.isMobile;
  const Page = dashboardPageMap[dashboardPage];
  // On a wide screen the list beside it says so.
  if (!renderComponent && error && isMobile) return <FailedLoad error={error} onRetry={refetch} />;
  return (
    // What has failed in one room or page doesn't stand in for the next.
    <ErrorBoundary resetKey={`${roomId} ${dashboardPage}`}>
      <Suspense fallback={<div />}>{renderComponent && Page && <Page />}</Suspense>
    </ErrorBoundary>
  );
}
