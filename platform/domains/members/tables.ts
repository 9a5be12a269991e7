/** A row of `members`. */
export interface Member {
  id: number;
  username: string;
  email: string;
  password: string;
  display_name: string;
  alias: string;
  avatar_src: string | null;
  admin_level: 'app' | 'none' | 'super' | 'team';
  external: 0 | 1;
  disabled: 0 | 1;
}
