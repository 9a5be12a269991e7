/** What the dashboards' JSON answers share. */

export interface Person {
  id: number;
  displayName: string;
  avatarSrc?: string | null;
  alias?: string;
}

/** A lesson or a policy, and whether the member has ticked it off. */
export interface Lesson {
  postId: number;
  name: string;
  completed: boolean;
}

/** A course is a room; its id is the room's. */
export interface CourseRecord<Props> {
  id: number;
  name: string;
  iconUrl?: string | null;
  typeSpecificProps?: Props | null;
}
