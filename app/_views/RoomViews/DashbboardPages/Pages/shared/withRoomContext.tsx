import { withDialogsInside } from 'app/_components/SharedDashboardComponents/withDialogsInside';
import { useRouteParams } from 'app/navigation/routeParams';
import type { ComponentType, ReactNode } from 'react';

/** Provides the context of a dashboard page for the room of the URL, also to the dialogs that the page opens. */
export const withRoomContext = (Provider: ComponentType<{ roomId: string; children: ReactNode }>) =>
  withDialogsInside(({ children }) => {
    const { roomId = '' } = useRouteParams();
    return <Provider roomId={roomId}>{children}</Provider>;
  });
