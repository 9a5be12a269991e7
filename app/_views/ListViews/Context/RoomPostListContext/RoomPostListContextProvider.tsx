/*
 * Combines the loaded room, the filters of its posts and the current URL into a single context
 * value. The room id from the route drives both the room query and `useRoomFilters`, while tab,
 * dashboard page and list type are derived from the URL on each render. `renderComponent` stays
 * false until the loaded room's id equals the one in the URL, so data of another room doesn't
 * count as loaded.
 */
import { toInteger } from 'app/_helpers/toInteger';
import { useLiveRoom } from 'app/graphql/hooks/rooms/useLiveRoom';
import { useRouteParams } from 'app/navigation/routeParams';
import { useLeaveOnFailure } from 'app/navigation/useLeaveOnFailure';
import type { ReactNode } from 'react';
import { useLocation, useSearchParams } from 'react-router';
import { RoomPostListContext } from './RoomPostListContext';
import { useRoomFilters } from './useRoomFilters';

/** Provides the room of the URL to everything on its page. */
export function RoomPostListContextProvider({ children }: { children: ReactNode }) {
  const { roomId = '' } = useRouteParams();
  const { pathname, search } = useLocation();
  const [searchParams] = useSearchParams();
  const { loading, error, data: room, refetch, isUnavailable } = useLiveRoom(toInteger(roomId));
  useLeaveOnFailure(error, { replace: true });

  // These defaults only replace undefined, not null. `options` and `settings` have none and can be
  // undefined until the room has loaded.
  const {
    options: folderOptions = [],
    defaultValue: defaultFolder = 'all',
    dashboards: pages = [],
    selectedDashboard = 'details',
    roomDetails = '',
    roomActions: options,
    settings,
  } = room.typeSpecificProps ?? {};
  // Before the room has loaded, `defaultFolder` is "all". When the room brings another default,
  // the hook follows it, unless the URL names a folder.
  const filters = useRoomFilters({ roomId, defaultFolder });
  // Only a key found in `pages` is accepted; otherwise `selectedDashboard` applies.
  const page = searchParams.get('page');
  // Without a type, `extraParams` is empty as well, even if the URL has other parameters.
  const typeOverride = searchParams.get('type') ?? '';

  return (
    <RoomPostListContext
      value={{
        ...filters,
        roomId,
        renderComponent: room.id === toInteger(roomId),
        isUnavailable,
        loading,
        error,
        refetch,
        roomName: room.name ?? '',
        roomBanner: room.bannerIconUrl ?? '',
        roomDetails,
        visibility: room.isPrivate ? 'private' : 'public',
        subscribed: room.isSubscribed ?? false,
        membersLength: room.totalMembers ?? 0,
        folders: room.folders ?? [],
        admins: room.admins ?? [],
        settings,
        options,
        folderOptions,
        pages,
        dashboardPage: pages.find(({ key }) => key === page)?.key ?? selectedDashboard,
        selectedTab: pathname.includes('members') ? 1 : pathname.includes('details') ? 2 : 0,
        typeOverride,
        extraParams: typeOverride && search,
      }}
    >
      {children}
    </RoomPostListContext>
  );
}
