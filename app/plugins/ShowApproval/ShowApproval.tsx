/*
 * Gates the approval button: within the plug-in's slot, Approval takes the post from the hook and
 * renders the lazily imported button only if the plug-in covers that post's room or form.
 */
import { preloadable } from 'app/_helpers/preloadable';
import { PluginType } from 'app/graphql/hooks/plugins/pluginType';
import { PluginSlot } from 'app/plugins/PluginSlot';
import { useShowApprovalPlugin } from './useShowApprovalPlugin';

const Content = preloadable(() => import('./ShowApprovalContent'));

export const ShowApproval = () => (
  <PluginSlot type={PluginType.ShowApproval}>{() => <Approval />}</PluginSlot>
);

function Approval() {
  const { isShowApprovalPluginActive, post } = useShowApprovalPlugin();
  return isShowApprovalPluginActive && post && <Content postId={post.id} />;
}
