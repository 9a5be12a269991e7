/** The fields of a post that task rows read. Any of them may be missing. */
export interface TaskRecord {
  id: number;
  content?: { title?: string | null; form?: unknown } | null;
  room?: { name?: string | null } | null;
  folder?: { name?: string | null } | null;
  typeSpecificProps?: unknown;
}

/** The value of a form field. */
interface Entry<Value> {
  value?: Value | null;
}

interface TaskForm {
  priority?: Entry<string>;
  /** In seconds. */
  due_date?: Entry<number | string>;
  /** Only for tasks that are completed once. Each member completes a group task separately. */
  done?: Entry<string>;
  assigned_to?: Entry<{ alias?: string }[]>;
}

export const formOf = ({ content }: TaskRecord) => (content?.form ?? {}) as TaskForm;
