export { PluginType } from '../pluginType';
export { useAllPlugins } from './useAllPlugins';
export { usePlugins } from './usePlugins';
