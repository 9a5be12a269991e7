/** Shared types of the dashboards' JSON. */

export interface Person {
  id: number;
  displayName: string;
  avatarSrc?: string | null;
  alias?: string;
}

/** A lesson or a policy, and whether the member has completed or accepted it. */
export interface Lesson {
  postId: number;
  name: string;
  completed: boolean;
}

/** A course is a room, so this is the room's id. */
export interface CourseRecord<Props> {
  id: number;
  name: string;
  iconUrl?: string | null;
  typeSpecificProps?: Props | null;
}
