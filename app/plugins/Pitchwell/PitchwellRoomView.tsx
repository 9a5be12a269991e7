/*
 * Shows a room's link to its analytics once the plug-in is active and at least one of the room's
 * folders has a form of type property_sales. The room is queried inside the slot, so this query
 * doesn't run while the slot is empty.
 */
import { preloadable } from 'app/_helpers/preloadable';
import { toInteger } from 'app/_helpers/toInteger';
import { PluginType } from 'app/graphql/hooks/plugins/pluginType';
import { useRoom } from 'app/graphql/hooks/rooms';
import { PluginSlot } from 'app/plugins/PluginSlot';

const Content = preloadable(() => import('./PitchwellRoomViewContent'));

/** A link in rooms with offers, to the analytics of their presentations. */
export const PitchwellRoomView = ({ roomId }: { roomId: string }) => (
  <PluginSlot type={PluginType.Pitchwell}>{() => <Analytics roomId={roomId} />}</PluginSlot>
);

function Analytics({ roomId }: { roomId: string }) {
  const { data: room } = useRoom({ roomId: toInteger(roomId) });
  // Undefined for a room without folders, which renders nothing, just like false.
  const hasOffers = room.folders?.some(({ form }) => form?.type === 'property_sales');
  return hasOffers && <Content roomId={roomId} />;
}
