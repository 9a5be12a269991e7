import { RoomUnavailable } from 'app/_components/RoomUnavailable';
import { toInteger } from 'app/_helpers/toInteger';
import { RoomPostList } from 'app/_views/ListViews';
import {
  RoomPostListContextProvider,
  useRoomPostListContext,
} from 'app/_views/ListViews/Context/RoomPostListContext';
import { useRouteParams } from 'app/navigation/routeParams';
import { SplitPane } from 'app/navigation/SplitPane';
import { RoomPostsDetailsComponent } from './RoomPostsDetailsComponent';

/** The page of a room, for all URLs below the room's. */
export function RoomViews() {
  const { roomId } = useRouteParams();
  if (Number.isNaN(toInteger(roomId))) return <RoomUnavailable />;
  return (
    <RoomPostListContextProvider>
      <Room />
    </RoomPostListContextProvider>
  );
}

function Room() {
  const { isUnavailable } = useRoomPostListContext();
  const { postId } = useRouteParams();
  // Keeps an open post, since the member may be writing on it.
  if (isUnavailable && !postId) return <RoomUnavailable />;
  return (
    <SplitPane
      listComponent={isUnavailable ? <RoomUnavailable /> : <RoomPostList />}
      detailsComponent={<RoomPostsDetailsComponent />}
    />
  );
}
