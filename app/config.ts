const PLUGIN_HOST = import.meta.env.VITE_PLUGIN_HOST ?? 'https://plugins.taluvren.example';

/** URLs and names of the vendor, each of which can be set at build time. */
export const CONFIG = {
  termsUrl: import.meta.env.VITE_TERMS_URL ?? 'https://www.taluvren.example/terms',
  loginPluginUrl: `${PLUGIN_HOST}/plugincore/index.php/plugins/login`,
  pluginServerUrl: PLUGIN_HOST,
  /** Documentation for developers of mini apps. */
  documentationUrl: import.meta.env.VITE_DOCUMENTATION_URL ?? 'https://docs.taluvren.example',
  containerDocsUrl: 'https://docs.docker.com',
  cloudDocsUrl: 'https://docs.aws.amazon.com',
  /** The sender id of the Android app's push notifications. */
  androidPushId: import.meta.env.VITE_ANDROID_PUSH_ID ?? '100000000000',
  /** The account that can mark elements to hide or restyle. */
  supportUsername: import.meta.env.VITE_SUPPORT_USERNAME ?? 'deskhelper',
  /** The page for new support tickets. */
  helpDeskUrl: import.meta.env.VITE_HELP_DESK_URL ?? 'https://help.taluvren.example/support/tickets/new',
  supportEmail: import.meta.env.VITE_SUPPORT_EMAIL ?? 'support@taluvren.example',
};
