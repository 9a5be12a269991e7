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

/** Everything under a room's address. */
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
  // An open post stays: the member may be writing in it.
  if (isUnavailable && !postId) return <RoomUnavailable />;
  return (
    <SplitPane
      listComponent={isUnavailable ? <RoomUnavailable /> : <RoomPostList />}
      detailsComponent={<RoomPostsDetailsComponent />}
    />
  );
}
