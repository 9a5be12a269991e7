/*
 * Builds the tabs of a room from the room in the context and hands them to the tab header, along
 * with the route of each. The posts tab of a chat or direct message redirects to the chat room
 * instead of listing posts. Until the room is there, a load error takes the place of the posts and
 * the settings, while the members tab stays usable because its list loads by itself.
 */
import { Loader } from 'app/_components/elements';
import { FailedLoad } from 'app/_components/elements/Error/FailedLoad';
import { MakeFloatingActionWrapper } from 'app/_components/FloatingActions';
import {
  ScrollAdjustableTabHeader,
  ScrollAdjustableTabHeaderVisibilityContextProvider,
} from 'app/_components/ScrollAdjustableTabHeader';
import { pathTo } from 'app/_helpers/router/pathTo';
import { routes } from 'app/_helpers/router/routes';
import { toInteger } from 'app/_helpers/toInteger';
import { useRoom } from 'app/graphql/hooks/rooms/query/useRoom';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { Navigate, useLocation } from 'react-router';
import { useRoomPostListContext } from './Context/RoomPostListContext';
import { RoomListHeader } from './ListHeader/RoomListHeader';
import { RoomListTopRightButtons } from './ListHeader/RoomListTopRightButtons';
import { RoomInfo, RoomList, UserList } from './ListTypes';

/** A room's posts, members and settings as tabs. The URL determines which one is selected. */
export function RoomPostList() {
  const { roomId, roomName, subscribed, selectedTab, renderComponent, error, refetch } =
    useRoomPostListContext();
  // Appended to each tab's route, so that the query string survives a change of tab.
  const { search } = useLocation();
  const { type } = useRoom({ roomId: toInteger(roomId) }).data;
  const isChat = type === 'chat' || type === 'directMessage';
  const path = pathTo(routes.room, { roomId });
  // Falsy unless the room is missing and an error exists, so the tabs below can fall back with ||.
  // An error that comes after the room has loaded doesn't replace its content.
  const failure = !renderComponent && error && <FailedLoad error={error} onRetry={refetch} />;
  const tabs = [
    {
      id: 'posts',
      label: <Translate id={isChat ? 'chat_messages' : 'posts'} />,
      component: isChat ? (
        <Navigate replace to={pathTo(routes.chatRoom, { roomId })} />
      ) : renderComponent ? (
        <RoomList roomId={roomId} />
      ) : (
        failure || <Loader isRelative size={40} text={<Translate id="loading_posts" />} />
      ),
      route: path + search,
    },
    {
      id: 'members',
      label: <Translate id="members" />,
      component: <UserList roomId={roomId} />,
      route: `${path}/members${search}`,
    },
    {
      id: 'room-details',
      label: <Translate id="settings" />,
      component: failure || <RoomInfo />,
      route: `${path}/details${search}`,
    },
  ];
  // The key remounts the header for another room, so that no state of the previous room's tabs
  // carries over.
  return (
    <ScrollAdjustableTabHeaderVisibilityContextProvider>
      <ScrollAdjustableTabHeader
        key={roomId}
        headerComponent={<RoomListHeader roomId={roomId} roomName={roomName} subscribed={subscribed} />}
        tabs={tabs}
        defaultSelected={selectedTab}
      />
      <MakeFloatingActionWrapper>
        <RoomListTopRightButtons roomId={roomId} subscribed={subscribed} noText />
      </MakeFloatingActionWrapper>
    </ScrollAdjustableTabHeaderVisibilityContextProvider>
  );
}
