/**
 * Shapes of database rows about members, their email addresses, groups and settings. Flags are the
 * numbers 0 and 1, not booleans.
 */
export interface Member {
  id: number;
  username: string;
  email: string;
  /**
   * Holds the result of `hashPassword`, not the password itself, so new values must be hashed
   * before they are stored.
   */
  password: string;
  display_name: string;
  alias: string;
  avatar_src: string | null;
  admin_level: 'app' | 'none' | 'super' | 'team';
  external: 0 | 1;
  disabled: 0 | 1;
  first_name: string;
  last_name: string;
  background_url: string | null;
  fields: string;
}

export interface MemberEmail {
  id: number;
  member_id: number;
  address: string;
  valid: 0 | 1;
  in_profile: 0 | 1;
}

export interface Group {
  id: number;
  name: string;
  description: string;
  background_color: string;
  status: string;
  everybody: 'all' | 'external' | 'internal' | null;
}

export interface MemberSettings {
  member_id: number;
  homefeed_list: 'notificationList' | 'postList';
  terms_accepted: 0 | 1;
  has_seen_tutorial: 0 | 1;
  chat_inactive_minutes: number;
}
