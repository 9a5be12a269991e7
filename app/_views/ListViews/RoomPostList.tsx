import { Loader } from 'app/_components/elements';
import { FailedLoad } from 'app/_components/elements/Error/FailedLoad';
import { MakeFloatingActionWrapper } from 'app/_components/FloatingActions';
import {
  ScrollAdjustableTabHeader,
  ScrollAdjustableTabHeaderVisibilityContextProvider,
} from 'app/_components/ScrollAdjustableTabHeader';
import { addressOf } from 'app/_helpers/router/addressOf';
import { routes } from 'app/_helpers/router/routes';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { useLocation } from 'react-router';
import { useRoomPostListContext } from './Context/RoomPostListContext';
import { RoomListHeader } from './ListHeader/RoomListHeader';
import { RoomListTopRightButtons } from './ListHeader/RoomListTopRightButtons';
import { RoomInfo, RoomList, UserList } from './ListTypes';

/** A room's posts, members and settings, each in its tab; the address says which one shows. */
export function RoomPostList() {
  const { roomId, roomName, subscribed, selectedTab, renderComponent, error, refetch } =
    useRoomPostListContext();
  const { search } = useLocation();
  const address = addressOf(routes.room, { roomId });
  const failure = !renderComponent && error && <FailedLoad error={error} onRetry={refetch} />;
  const tabs = [
    {
      id: 'posts',
      label: <Translate id="posts" />,
      component: renderComponent ? (
        <RoomList roomId={roomId} />
      ) : (
        failure || <Loader isRelative size={40} text={<Translate id="loading_posts" />} />
      ),
      route: address + search,
    },
    {
      id: 'members',
      label: <Translate id="members" />,
      component: <UserList roomId={roomId} />,
      route: `${address}/members${search}`,
    },
    {
      id: 'room-details',
      label: <Translate id="settings" />,
      component: failure || <RoomInfo />,
      route: `${address}/details${search}`,
    },
  ];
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
