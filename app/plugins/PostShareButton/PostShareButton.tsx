/*
 * Passes the first plug-in's options to the button. Null options spread to nothing, so roomId
 * stays undefined and no room is excluded.
 */
import { preloadable } from 'app/_helpers/preloadable';
import { PluginType } from 'app/graphql/hooks/plugins/pluginType';
import { PluginSlot } from 'app/plugins/PluginSlot';

const Content = preloadable(() => import('./PostShareButtonContent'));

export const PostShareButton = () => (
  <PluginSlot type={PluginType.PostShareButton}>
    {([plugin]) => <Content {...(plugin?.typeSpecificProps as { roomId?: number } | null)} />}
  </PluginSlot>
);
