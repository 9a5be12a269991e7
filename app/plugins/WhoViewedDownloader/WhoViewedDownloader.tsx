/*
 * Decides whether the post in the context gets the report button. The options of the first plug-in
 * record choose between all posts and those of one room. The lazily imported button then receives
 * the post's id and the configured label.
 */
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { preloadable } from 'app/_helpers/preloadable';
import { PluginType } from 'app/graphql/hooks/plugins/pluginType';
import { PluginSlot } from 'app/plugins/PluginSlot';
import { ShowOnPostType, type WhoViewedOptions } from './types';

const Content = preloadable(() => import('./WhoViewedDownloaderContent'));

/** A button beside a post's view count that emails a report of its viewers. */
export function WhoViewedDownloader() {
  const { saved } = usePostContextState();
  return (
    <PluginSlot type={PluginType.WhoViewedDownloader}>
      {([plugin]) => {
        const options = (plugin?.typeSpecificProps ?? {}) as WhoViewedOptions;
        // The room id is stored as text and converted for the comparison: "12" matches a post in
        // room 12, but not one in room 7.
        const { showOnPost = ShowOnPostType.all, roomId = '0' } = options;
        const appliesHere =
          showOnPost === ShowOnPostType.all ||
          (showOnPost === ShowOnPostType.roomId && saved?.room?.id === Number(roomId));
        return appliesHere && saved && <Content postId={saved.id} modalLabel={options.modalLabel} />;
      }}
    </PluginSlot>
  );
}
