/** A row of `rooms`. */
export interface Room {
  id: number;
  name: string;
  icon_url: string | null;
  banner_icon_url: string | null;
  type: string;
  is_private: 0 | 1;
  props: string;
}

/** A row of `room_members`. */
export interface RoomMember {
  room_id: number;
  member_id: number;
  is_admin: 0 | 1;
  subscribed: 0 | 1;
  in_homefeed: 0 | 1;
}

/** A row of `folders`. */
export interface Folder {
  id: number;
  room_id: number;
  name: string;
  form_id: number;
  form_type: string;
  props: string;
}
