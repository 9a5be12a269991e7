import { usePlugins } from 'app/graphql/hooks/plugins';
import { PluginType } from 'app/graphql/hooks/plugins/pluginType';

/** Whether an external page replaces the home page beside the list. */
export function useHomeScreenPlugin() {
  const { isPluginActive, loading, data } = usePlugins({ type: PluginType.HomeScreen });
  return { isHomeScreenActive: isPluginActive, loading, data };
}
