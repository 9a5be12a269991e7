export { PluginManager, PluginManager as default } from './PluginManager';
