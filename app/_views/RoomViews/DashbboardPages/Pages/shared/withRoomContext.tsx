import { withDialogsInside } from 'app/_components/SharedDashboardComponents/withDialogsInside';
import { useRouteParams } from 'app/navigation/routeParams';
import type { ComponentType, ReactNode } from 'react';

/** Puts a page into its context for the room of the address, together with the dialogs that it opens. */
export const withRoomContext = (Provider: ComponentType<{ roomId: string; children: ReactNode }>) =>
  withDialogsInside(({ children }) => {
    const { roomId = '' } = useRouteParams();
    return <Provider roomId={roomId}>{children}</Provider>;
  });
