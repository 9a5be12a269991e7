import { useApolloClient } from '@apollo/client/react';
import { appRouter } from 'app/_helpers/router/appRouter';
import { routes } from 'app/_helpers/router/routes';
import { toInteger } from 'app/_helpers/toInteger';
import { prefetchRoom } from 'app/graphql/hooks/rooms/prefetchRoom';
import { useEffect } from 'react';
import { type Location, matchPath } from 'react-router';

/** The room whose unfiltered posts the URL shows. */
function roomOf({ pathname, search }: Pick<Location, 'pathname' | 'search'>) {
  const match = matchPath(routes.room, pathname) ?? matchPath(routes.roomPost, pathname);
  return search ? Number.NaN : toInteger(match?.params.roomId);
}

/** Fetches a room when the member navigates to it, while its page is still rendering. */
export function usePrefetchRoom() {
  const client = useApolloClient();
  useEffect(() => {
    let asked = Number.NaN;
    const prefetch = ({ location }: { location: Location }) => {
      const roomId = roomOf(location);
      if (roomId !== asked && !Number.isNaN(roomId)) prefetchRoom(client, roomId);
      asked = roomId;
    };
    if (appRouter.current) prefetch(appRouter.current.state);
    return appRouter.current?.subscribe(prefetch);
  }, [client]);
}
