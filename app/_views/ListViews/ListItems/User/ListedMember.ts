/** Lists hand over what they have of a member. */
export interface ListedMember {
  id: number;
  displayName?: string | null;
  alias?: string | null;
  avatarSrc?: string | null;
  email?: string | null;
  disabled?: boolean | null;
  isRoomAdmin?: boolean | null;
  external?: boolean | null;
}
