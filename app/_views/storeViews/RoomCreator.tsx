import { setUpRoomCreator } from 'app/_actions/roomCreatorActions';
import { updateUserSettings } from 'app/_actions/userSettingsActions';
import { useLocationSearchParams } from 'app/_helpers/hooks/useLocationSearchParams';
import { preloadable } from 'app/_helpers/preloadable';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { useRouteParams } from 'app/navigation/routeParams';
import { Visit } from './Visit';
import { type LegacyStore, withLegacyStore } from './withLegacyStore';

const ALLOWED_ADMIN_LEVEL = ['app', 'super'];

const LazyRoomCreator = preloadable(() => import('app/_components/RoomCreator'));

export function RoomCreator({ store }: { store: LegacyStore }) {
  const { roomId = '0' } = useRouteParams();
  const { fromCategory = '', page = '1' } = useLocationSearchParams().search;
  const { data: user } = useUser();
  const visit = {
    roomId: Number.parseInt(roomId, 10),
    isAppAdmin: ALLOWED_ADMIN_LEVEL.includes(user?.adminLevel ?? ''),
    fromCategory,
    page: Number.parseInt(page, 10),
  };
  const setUp = () => {
    // The store may have failed to load its own settings, but a new room needs its owner.
    store.dispatch(updateUserSettings({ user_settings: { user_id: user?.id } }));
    return store.dispatch(setUpRoomCreator(visit));
  };
  // Waits for the member, whose permissions decide between the room editor and a new room.
  const id = user && `${roomId} ${fromCategory} ${page}`;
  return (
    <Visit id={id} setUp={() => void setUp()}>
      <LazyRoomCreator onRetry={setUp} />
    </Visit>
  );
}

export default withLegacyStore(RoomCreator);
