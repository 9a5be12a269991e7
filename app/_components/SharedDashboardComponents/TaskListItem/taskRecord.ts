/** What a field of a task's form holds. */
interface Entry<Value> {
  value?: Value | null;
}

/** What the rows of tasks read of a post; anything may be missing. */
export interface TaskRecord {
  id: number;
  content?: {
    title?: string | null;
    form?: {
      priority?: Entry<string>;
      /** In seconds. */
      due_date?: Entry<number | string>;
      /** Only a task that is done once has it; a group's is done by each member. */
      done?: Entry<string>;
      assigned_to?: Entry<{ alias?: string }[]>;
    } | null;
  } | null;
  room?: { name?: string | null } | null;
  folder?: { name?: string | null } | null;
  typeSpecificProps?: { progress?: { assigned?: number; completed?: number } } | null;
}
