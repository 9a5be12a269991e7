/** A template for new rooms. */
export interface PremadeRoomType {
  name: string;
  description?: string;
  folders?: { form?: string; form_id?: number | string; folder_name?: string }[];
  room_options?: Record<string, unknown>;
  [key: string]: unknown;
}

/** The tenant's settings from the server, with the keys that the app uses. */
export interface AppSettings {
  about_us?: string;
  app_icon_url?: string;
  app_logo?: string;
  app_name?: string;
  auto_logout?: unknown;
  cdn_url?: string;
  dark_mode_available?: unknown;
  full_redesign?: unknown;
  graphql_server?: string;
  hide_password_field?: unknown;
  /** The phone app's store pages, and the URLs that open it. */
  mobile_info?: Partial<
    Record<'android_app_link' | 'android_native_link' | 'apple_native_link' | 'itunes_app_link', string>
  >;
  mobile_versions?: { hide_mobile_overlay?: string[] } & Record<string, unknown>;
  password_reset_override?: string;
  prefer_session_storage?: unknown;
  /** The form of private posts. */
  private_message_form_id?: number;
  /** The form of the members' profiles. */
  profile_form_id?: number;
  redesign_mobile_api_endpoint?: string;
  /** The phone app's server; read by external scripts. */
  mobile_api_endpoint?: string;
  /** The templates for new rooms. Only the room creator reads their contents. */
  room_creation?: { room_premade_options?: PremadeRoomType[] };
  theme_color_a?: string;
  theme_color_b?: string;
  trusted_plugin_servers?: string[];
  zelapp_id?: number;
  [key: string]: unknown;
}
