/** A kind of room to begin with. */
export interface PremadeRoomType {
  name: string;
  description?: string;
  folders?: { form?: string; form_id?: number | string; folder_name?: string }[];
  room_options?: Record<string, unknown>;
  [key: string]: unknown;
}

/** The tenant's settings as the server sends them; the keys named here are those that the shell of the app reads. */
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
  /** Where the phone app is in the stores, and the addresses that start it. */
  mobile_info?: Partial<
    Record<'android_app_link' | 'android_native_link' | 'apple_native_link' | 'itunes_app_link', string>
  >;
  mobile_versions?: { hide_mobile_overlay?: string[] } & Record<string, unknown>;
  password_reset_override?: string;
  prefer_session_storage?: unknown;
  /** The form of posts to chosen people. */
  private_message_form_id?: number;
  /** The form of the members' profiles. */
  profile_form_id?: number;
  redesign_mobile_api_endpoint?: string;
  /** The phone app's server, as outside scripts know it. */
  mobile_api_endpoint?: string;
  /** The kinds of rooms that members can begin with; the room creator knows what each holds. */
  room_creation?: { room_premade_options?: PremadeRoomType[] };
  theme_color_a?: string;
  theme_color_b?: string;
  trusted_plugin_servers?: string[];
  zelapp_id?: number;
  [key: string]: unknown;
}
