/*
 * Loads the room named in the URL and flattens it into the value of the room info context. Missing
 * folders and admins become empty arrays here, while settings, options and pages may stay
 * undefined, so their readers set defaults.
 */
import { asWrapper } from 'app/_helpers/asWrapper';
import { toInteger } from 'app/_helpers/toInteger';
import { useRoom } from 'app/graphql/hooks/rooms';
import { useRouteParams } from 'app/navigation/routeParams';
import { useRouteLinkRoomMemberExport } from 'app/plugins/RouteLinkRoomMemberExport';
import type { ReactNode } from 'react';
import { RoomInfoContext } from './RoomInfoContext';

/** Provides the room of the URL, first from the cache and then from the server. */
function RoomInfoContextProvider({ children }: { children: ReactNode }) {
  const { roomId = '' } = useRouteParams();
  const { loading, data: room } = useRoom({ roomId: toInteger(roomId), fetchPolicy: 'cache-and-network' });
  const { settings, roomActions, dashboards } = room.typeSpecificProps ?? {};
  // The server's actions pass through the plug-in hook, and its result is what the options section
  // shows.
  const options = useRouteLinkRoomMemberExport({ options: roomActions, roomId });
  // Loading counts only without a room id: a cached room that is being refreshed gives false, so
  // its sections stay visible.
  return (
    <RoomInfoContext
      value={{
        roomId,
        loading: loading && room.id === undefined,
        folders: room.folders ?? [],
        admins: room.admins ?? [],
        settings,
        options,
        pages: dashboards,
        showPostsInHomeFeed: room.showPostsInHomefeed ?? false,
      }}
    >
      {children}
    </RoomInfoContext>
  );
}

export const withRoomInfoContext = asWrapper(RoomInfoContextProvider);
