export { useSetPluginActive } from './mutations/useSetPluginActive';
export { useSetPluginInactive } from './mutations/useSetPluginInactive';
export { useUpdatePlugin } from './mutations/useUpdatePlugin';
export { PluginType, useAllPlugins, usePlugins } from './query';
