import { usePlugins } from 'app/graphql/hooks/plugins';
import { PluginType } from 'app/graphql/hooks/plugins/pluginType';

/** Whether an external page replaces the whole home view. */
export function useMainPanePlugin() {
  const { isPluginActive, loading, data } = usePlugins({ type: PluginType.MainPane });
  return { isMainPainActive: isPluginActive, loading, data };
}
