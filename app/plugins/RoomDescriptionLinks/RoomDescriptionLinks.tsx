/*
 * Shows the links only in the room that the first plug-in's options name.
 */
import { preloadable } from 'app/_helpers/preloadable';
import { toInteger } from 'app/_helpers/toInteger';
import { PluginType } from 'app/graphql/hooks/plugins/pluginType';
import { PluginSlot } from 'app/plugins/PluginSlot';

const Content = preloadable(() => import('./RoomDescriptionLinksContent'));

export const RoomDescriptionLinks = ({ roomId }: { roomId: number | string }) => (
  <PluginSlot type={PluginType.RoomDescriptionLinks}>
    {([plugin]) => {
      const options = (plugin?.typeSpecificProps ?? {}) as { roomId?: number; formId?: number };
      // The room id may arrive as text, and === doesn't convert, so it goes through toInteger
      // before the comparison.
      return (
        options.roomId === toInteger(roomId) && <Content roomId={options.roomId} formId={options.formId} />
      );
    }}
  </PluginSlot>
);
