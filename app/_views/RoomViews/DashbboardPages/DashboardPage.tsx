import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { useRoomPostListContext } from 'app/_views/ListViews/Context/RoomPostListContext';
import { Suspense } from 'react';
import { dashboardPageMap } from './dashboardPageMap';

/** The page of the room that the address asks for, or else the room's own choice. */
export function DashboardPage() {
  const { dashboardPage, renderComponent, roomId } = useRoomPostListContext();
  const Page = dashboardPageMap[dashboardPage];
  return (
    // What has failed in one room or page doesn't stand in for the next.
    <ErrorBoundary resetKey={`${roomId} ${dashboardPage}`}>
      <Suspense fallback={<div />}>{renderComponent && Page && <Page />}</Suspense>
    </ErrorBoundary>
  );
}
