export { PluginType } from 'app/graphql/hooks/plugins/pluginType';
export { useAllPlugins } from './useAllPlugins';
export { usePlugins } from './usePlugins';
