/** Settings of the build; the README tells what each is for. */
interface ImportMetaEnv {
  readonly VITE_ANDROID_PUSH_ID?: string;
  readonly VITE_DOCUMENTATION_URL?: string;
  readonly VITE_HELP_DESK_URL?: string;
  readonly VITE_PLUGIN_HOST?: string;
  readonly VITE_SUPPORT_EMAIL?: string;
  readonly VITE_SUPPORT_USERNAME?: string;
  readonly VITE_TERMS_URL?: string;
}

/** Made by `tools/namedIcons.ts`: loads the icons of a style whose names begin alike, such as "solid/sh". */
declare module 'virtual:icons' {
  import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';

  const parts: Record<string, () => Promise<{ default: Record<string, IconDefinition> }>>;
  export default parts;
}
