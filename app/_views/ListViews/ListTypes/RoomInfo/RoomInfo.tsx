/*
 * Waits for the room and then stacks its sections in a panel. They take no props, except the
 * plug-in's view, and read the room from the context.
 */
import { Loader } from 'app/_components/elements';
import { ListPanel } from 'app/_views/ListViews/ListPanel';
import { PitchwellRoomView } from 'app/plugins/Pitchwell';
import { Admins } from './Components/Admins';
import { Folders } from './Components/Folders';
import { Options } from './Components/Options';
import { Pages } from './Components/Pages';
import { Settings } from './Components/Settings';
import { useRoomInfoContext } from './Context/RoomInfoContext';
import { withRoomInfoContext } from './Context/RoomInfoContextProvider';

/** Information about a room, and what the member can do with it. */
export const RoomInfo = withRoomInfoContext(() => {
  // Reading the context here works because the wrapper puts the provider around this component,
  // not inside it.
  const { roomId, loading } = useRoomInfoContext();
  if (loading) return <Loader />;
  return (
    <ListPanel>
      <PitchwellRoomView roomId={roomId} />
      <Pages />
      <Folders />
      <Admins />
      <Options />
      <Settings />
    </ListPanel>
  );
});
