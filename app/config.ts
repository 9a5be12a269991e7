const PLUGIN_HOST = import.meta.env.VITE_PLUGIN_HOST ?? 'https://plugins.taluvren.example';

/** Addresses of the maker; each is a setting of the build. */
export const CONFIG = {
  termsUrl: import.meta.env.VITE_TERMS_URL ?? 'https://www.taluvren.example/terms',
  loginPluginUrl: `${PLUGIN_HOST}/plugincore/index.php/plugins/login`,
  pluginServerUrl: PLUGIN_HOST,
  supportEmail: import.meta.env.VITE_SUPPORT_EMAIL ?? 'support@taluvren.example',
};
