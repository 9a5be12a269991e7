/** A member in a list. Which optional fields are set depends on the list. */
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
