import { preloadable } from 'app/_helpers/preloadable';
import { PluginType } from 'app/graphql/hooks/plugins/pluginType';
import { PluginSlot } from 'app/plugins/PluginSlot';
import { usePitchwellPlugin } from './usePitchwellPlugin';

const Content = preloadable(() => import('./PitchwellPostViewContent'));

/** A link below an offer, to its presentation. */
export const PitchwellPostView = ({ postId }: { postId: number }) => (
  <PluginSlot type={PluginType.Pitchwell}>{() => <Presentation postId={postId} />}</PluginSlot>
);

function Presentation({ postId }: { postId: number }) {
  const { isPitchwellPluginActive } = usePitchwellPlugin();
  return isPitchwellPluginActive && <Content postId={postId} />;
}
