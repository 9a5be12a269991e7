/** What the rows of tasks read of a post; anything may be missing. */
export interface TaskRecord {
  id: number;
  content?: { title?: string | null; form?: unknown } | null;
  room?: { name?: string | null } | null;
  folder?: { name?: string | null } | null;
  typeSpecificProps?: unknown;
}

/** What a field of a form holds. */
interface Entry<Value> {
  value?: Value | null;
}

interface TaskForm {
  priority?: Entry<string>;
  /** In seconds. */
  due_date?: Entry<number | string>;
  /** Only a task that is done once has it; a group's is done by each member. */
  done?: Entry<string>;
  assigned_to?: Entry<{ alias?: string }[]>;
}

export const formOf = ({ content }: TaskRecord) => (content?.form ?? {}) as TaskForm;
