import { preloadable } from 'app/_helpers/preloadable';
import { PluginType } from 'app/graphql/hooks/plugins/pluginType';
import { PluginSlot } from 'app/plugins/PluginSlot';
import { openServiceQueues } from './serviceQueues';

const Content = preloadable(() => import('./InjectableScriptContent'));

// Other scripts on the page may call these services, even if no administrator has set them up.
openServiceQueues();

export const InjectableScript = () => (
  <PluginSlot type={PluginType.InjectableScript}>{(plugins) => <Content plugins={plugins} />}</PluginSlot>
);
