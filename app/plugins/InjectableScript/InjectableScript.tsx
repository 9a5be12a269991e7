import { preloadable } from 'app/_helpers/preloadable';
import { PluginType } from 'app/graphql/hooks/plugins/pluginType';
import { PluginSlot } from 'app/plugins/PluginSlot';

const Content = preloadable(() => import('./InjectableScriptContent'));

export const InjectableScript = () => (
  <PluginSlot type={PluginType.InjectableScript}>{(plugins) => <Content plugins={plugins} />}</PluginSlot>
);
