import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { usePlugins } from 'app/graphql/hooks/plugins';
import { PluginType } from 'app/graphql/hooks/plugins/pluginType';

/** Whether the surrounding post is an offer that the plug-in can present. */
export function usePitchwellPlugin() {
  const { saved } = usePostContextState();
  const { isPluginActive } = usePlugins({ type: PluginType.Pitchwell });
  return { isPitchwellPluginActive: isPluginActive && saved?.form?.type === 'property_sales' };
}
