/** Settings of the build; the README tells what each is for. */
interface ImportMetaEnv {
  readonly VITE_ANDROID_PUSH_ID?: string;
  readonly VITE_PLUGIN_HOST?: string;
  readonly VITE_SUPPORT_EMAIL?: string;
  readonly VITE_TERMS_URL?: string;
}
