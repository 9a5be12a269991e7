/*
 * Turns task posts into tasks with a status, priority, due date and assignees, and narrows,
 * filters and sorts them in memory. readTasks loads what the signed-in member may read, tasksFor
 * keeps one member's share, and arrange applies a query string. Choices are lowercased both when
 * tasks are read and when filters are parsed, so the two compare directly. tasksFor has to run
 * before arrange or isCompleted if a group task should count by the member's own answer.
 */
import type { Context } from '../../context';
import { wordsIn } from '../../words';
import { choiceText } from '../forms/choiceText';
import { groupsOf } from '../members/records';
import type { Member } from '../members/tables';
import type { FieldEntry } from '../posts/content';
import { progressOfGroupTask } from '../posts/responseField';
import { READABLE, readableBy } from '../posts/rights';
import type { Post, Response } from '../posts/tables';

/** A task with what the lists filter and sort by. */
export interface Task {
  id: number;
  post: Post;
  status: string;
  /** Whether each assignee completes the task separately. */
  isOfGroup: boolean;
  priority: string;
  /**
   * 0 stands for no due date, also when the stored value isn't a number.
   */
  dueDate: number;
  assignees: { user_id?: number; group_id?: number }[];
}

/** The published tasks that the signed-in member may read, in one room or in all rooms. */
export function readTasks(context: Context, roomId?: number): Task[] {
  // The room is bound twice: null switches the condition off, a number restricts the tasks to that
  // room. The values of readableBy come last because READABLE does.
  return context.database
    .all<Post>(
      `SELECT * FROM posts WHERE type = 'task' AND NOT draft AND NOT deleted AND NOT archived
         AND (? IS NULL OR room_id = ?) AND ${READABLE}`,
      roomId ?? null,
      roomId ?? null,
      ...readableBy(context),
    )
    .map((post) => {
      const fields = JSON.parse(post.fields) as Record<string, FieldEntry | undefined>;
      return {
        id: post.id,
        post,
        isOfGroup: fields.viewer_input !== undefined,
        status: fields.viewer_input
          ? statusOfGroupTask(post, context)
          : readable(fields.done?.value) || 'not started',
        priority: readable(fields.priority?.value),
        dueDate: Number(fields.due_date?.value) || 0,
        assignees: (fields.assigned_to?.value ?? []) as Task['assignees'],
      };
    });
}

function statusOfGroupTask(post: Post, context: Context) {
  const { assigned, completed, isBegun } = progressOfGroupTask(post, context);
  // Without assignees, 0 === 0 would pass as completed, so at least one is required. With 2 of 3
  // done, isBegun decides.
  if (assigned > 0 && completed === assigned) return 'completed';
  return isBegun ? 'in progress' : 'not started';
}

const readable = (choice: unknown) => choiceText(choice).toLowerCase();

/** The member's tasks. For a group task, the status is the member's own. */
export function tasksFor(member: Member, tasks: readonly Task[], { database }: Context): Task[] {
  const groupIds = groupsOf(database, member).map(({ id }) => id);
  const ownResponses = database.all<Response>('SELECT * FROM responses WHERE member_id = ?', member.id);
  const answerTo = new Map(ownResponses.map(({ post_id, value }) => [post_id, value]));
  // A task fits through the member's id or through one of their groups. Group tasks are copied,
  // not changed, because callers reuse the same array for other members.
  return tasks
    .filter(({ assignees }) =>
      assignees.some(
        ({ user_id, group_id }) => user_id === member.id || (group_id && groupIds.includes(group_id)),
      ),
    )
    .map((task) =>
      task.isOfGroup ? { ...task, status: readable(answerTo.get(task.id)) || 'not started' } : task,
    );
}

export const isCompleted = ({ status }: Task) => status === 'completed';

type Order = (one: Task, other: Task) => number;

/** Tasks without a due date come last in both directions. */
const byDueDate =
  (direction: -1 | 1): Order =>
  (one, other) =>
    Number(!one.dueDate) - Number(!other.dueDate) || direction * (one.dueDate - other.dueDate);

/**
 * For due dates 0 and 50, byDueDate yields 1 - 0 = 1 whatever the direction, so the task without a
 * date goes last.
 */
const ORDERS: Record<string, Order> = {
  'due_date:asc': byDueDate(1),
  due_date_asc: byDueDate(1),
  'due_date:desc': byDueDate(-1),
  due_date_desc: byDueDate(-1),
  'last_comment_timestamp_dt:desc': (one, other) => other.post.active - one.post.active,
  creation_date_asc: (one, other) => one.post.created - other.post.created,
  creation_date_desc: (one, other) => other.post.created - one.post.created,
};

/** Filters and sorts the tasks by a task page's query string. */
export function arrange(tasks: readonly Task[], filterString: string) {
  const params = new URLSearchParams(filterString);
  // "not started||in progress" becomes two statuses, of which a task needs one. Without the
  // parameter, status isn't filtered.
  const statuses = params.get('done')?.split('||').map(readable);
  const completeness = params.get('completeness');
  const priority = readable(params.get('priority'));
  // A missing folder gives 0 and "all" gives NaN; both are falsy and switch this filter off.
  const folderId = Number(params.get('folder_id_i'));
  const words = wordsIn(params.get('q') ?? '');
  const order = ORDERS[params.get('adv_custom_sort') ?? params.get('sort') ?? ''] ?? byDueDate(1);
  // filter returns a new array, so sorting leaves the caller's order alone. Ties go by ascending
  // id, which keeps the order the same from one page to the next.
  return tasks
    .filter(
      (task) =>
        (!statuses || statuses.includes(task.status)) &&
        (!completeness || completeness === 'all' || (completeness === 'completed') === isCompleted(task)) &&
        (!priority || task.priority === priority) &&
        (!folderId || task.post.folder_id === folderId) &&
        words.every((word) => task.post.words.includes(word)),
    )
    .sort((one, other) => order(one, other) || one.id - other.id);
}
