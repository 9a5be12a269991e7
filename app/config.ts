const PLUGIN_HOST = import.meta.env.VITE_PLUGIN_HOST ?? 'https://plugins.taluvren.example';

/** Addresses of the maker; each is a setting of the build. */
export const CONFIG = {
  termsUrl: import.meta.env.VITE_TERMS_URL ?? 'https://www.taluvren.example/terms',
  loginPluginUrl: `${PLUGIN_HOST}/plugincore/index.php/plugins/login`,
  pluginServerUrl: PLUGIN_HOST,
  /** What developers of mini apps read. */
  documentationUrl: import.meta.env.VITE_DOCUMENTATION_URL ?? 'https://docs.taluvren.example',
  containerDocsUrl: 'https://docs.docker.com',
  cloudDocsUrl: 'https://docs.aws.amazon.com',
  /** The sender of the Android app's push notices. */
  androidPushId: import.meta.env.VITE_ANDROID_PUSH_ID ?? '100000000000',
  /** Whose account marks elements to hide or restyle. */
  supportUsername: import.meta.env.VITE_SUPPORT_USERNAME ?? 'deskhelper',
  /** Where members write a new ticket. */
  helpDeskUrl: import.meta.env.VITE_HELP_DESK_URL ?? 'https://help.taluvren.example/support/tickets/new',
  supportEmail: import.meta.env.VITE_SUPPORT_EMAIL ?? 'support@taluvren.example',
};
