/*
 * Answers the task lists: those of a room, those assigned to or created by a member, and the
 * signed-in member's team with task counts. Tasks are read with the signed-in member's rights,
 * narrowed to one assignee where needed, then filtered, sorted and cut into pages, and only the
 * page shown is turned into records. Narrowing comes before filtering, since it replaces the
 * status of group tasks with the assignee's own, which the status filter then sees.
 */
import type {
  ListCursorInput,
  NewTaskDashboardInput,
  TaskDashboardInput,
} from '../../../__generated__/operations';
import type { Context } from '../../context';
import { pageOf } from '../../paging';
import { requireMember } from '../members/rights';
import type { Member } from '../members/tables';
import { postRecord } from '../posts/records';
import { kindProps } from '../posts/status';
import { formValues } from '../posts/values';
import { requireRoom } from '../rooms/rights';
import { foldersOf, type Room } from '../rooms/tables';
import { memberFilter, personRecord } from './memberFilter';
import { arrange, isCompleted, readTasks, type Task, tasksFor } from './tasks';

const PAGE_SIZE = 20;

interface Page {
  filterString?: string | null;
  cursor?: ListCursorInput | null;
}

function pageOfTasks(tasks: readonly Task[], { filterString, cursor }: Page) {
  return pageOf(arrange(tasks, filterString ?? ''), cursor, PAGE_SIZE);
}

function taskList(tasks: readonly Task[], page: Page, context: Context) {
  const { shown, cursor } = pageOfTasks(tasks, page);
  return { posts: shown.map(({ post }) => postRecord(post, context)), cursor };
}

/**
 * Reads what the signed-in member may see, not what the given member may see, so another member's
 * list can lack tasks that are assigned to them.
 */
const tasksOf = (member: Member, context: Context) => tasksFor(member, readTasks(context), context);

/**
 * Group tasks keep their overall status here, because no assignee is singled out.
 */
const tasksCreatedBy = ({ id }: Member, context: Context) =>
  readTasks(context).filter(({ post }) => post.member_id === id);

/** The room's tasks, or only one member's if the filter names one. */
function tasksOfRoom(roomId: number, filterString: string, context: Context) {
  requireRoom(context, roomId);
  const tasks = readTasks(context, roomId);
  // A missing or non-numeric assigned_to gives 0 or NaN, both falsy, so all tasks of the room are
  // returned.
  const memberId = Number(new URLSearchParams(filterString).get('assigned_to'));
  return memberId ? tasksFor(requireMember(context, memberId), tasks, context) : tasks;
}

/** The members whose profiles name the signed-in member as their manager. */
function teamOf({ database, viewer }: Context) {
  // A profile without a manager gives json_each no entries, so that member is left out. With
  // several managers listed, one match is enough.
  return database.all<Member>(
    `SELECT * FROM members WHERE NOT disabled AND EXISTS (
       SELECT 1 FROM json_each(fields, '$.manager.value') AS entry WHERE json_extract(entry.value, '$.user_id') = ?)
     ORDER BY display_name COLLATE NOCASE, id`,
    viewer.id,
  );
}

function pageOfTeam({ filterString, cursor }: Page, context: Context) {
  // The same string supplies the name under q and the profile fields; memberFilter skips q when it
  // collects the fields.
  const searchValue = new URLSearchParams(filterString ?? '').get('q') ?? '';
  const team = teamOf(context).filter(memberFilter(searchValue, filterString ?? ''));
  const page = pageOf(team, cursor, PAGE_SIZE);
  // Read once for the whole page. tasksFor copies the group tasks it changes, so one member's
  // status doesn't carry over into the next member's count.
  const tasks = readTasks(context);
  const users = page.shown.map((member) => {
    const own = tasksFor(member, tasks, context);
    const task = { total: own.length, completed: own.filter(isCompleted).length };
    return { ...personRecord(member), typeSpecificProps: { listItemType: 'user', task } };
  });
  return { users, cursor: page.cursor };
}

export const taskQueries = {
  getRoomTaskDashboard: ({ input }: { input: NewTaskDashboardInput }, context: Context) => {
    const tasks = tasksOfRoom(input.roomId ?? 0, input.filterString ?? '', context);
    // Progress covers all tasks of the room or the assignee, before the other filters apply. With
    // 2 of 3 completed, 200 / 3 rounds to 67 percent; without tasks, 0 / 0 would be NaN, hence the
    // check.
    const completedTasks = tasks.filter(isCompleted).length;
    const percent = tasks.length > 0 ? Math.round((100 * completedTasks) / tasks.length) : 0;
    return {
      ...taskList(tasks, input, context),
      progress: { completedTasks, totalTasks: tasks.length, percent },
    };
  },

  getTaskDashboardInfo: ({ roomId }: { roomId: number }, context: Context) => {
    const folders = foldersOf(requireRoom(context, roomId), context).filter(
      ({ form_type }) => form_type === 'task',
    );
    // arrange splits status values at ||, so Incomplete matches two statuses. Sort values have to
    // be keys of ORDERS, or the list falls back to the earliest due date.
    return {
      statusOptions: [
        { value: 'all', label: 'All' },
        { value: 'not started||in progress', label: 'Incomplete' },
        { value: 'not started', label: 'Not started' },
        { value: 'in progress', label: 'In progress' },
        { value: 'completed', label: 'Completed' },
      ],
      priorityOptions: [
        { value: 'all', label: 'All' },
        { value: 'high', label: 'High' },
        { value: 'medium', label: 'Medium' },
        { value: 'low', label: 'Low' },
      ],
      folderOptions: [
        { value: 'all', label: 'All' },
        ...folders.map(({ id, name }) => ({ value: String(id), label: name })),
      ],
      sortOptions: [
        { value: 'due_date:asc', label: 'Due date (earliest to latest)' },
        { value: 'due_date:desc', label: 'Due date (latest to earliest)' },
        { value: 'last_comment_timestamp_dt:desc', label: 'Recent activity' },
      ],
    };
  },

  getTasksAssignedToMe: ({ input }: { input: NewTaskDashboardInput }, context: Context) =>
    taskList(tasksOf(context.viewer, context), input, context),

  getTasksCreatedByMe: ({ input }: { input: NewTaskDashboardInput }, context: Context) =>
    taskList(tasksCreatedBy(context.viewer, context), input, context),

  getTasksAssignedToUser: ({ input }: { input: NewTaskDashboardInput }, context: Context) =>
    taskList(tasksOf(requireMember(context, input.userId ?? 0), context), input, context),

  getMyTeamUsers: ({ input }: { input: NewTaskDashboardInput }, context: Context) =>
    pageOfTeam(input, context),

  /** Returns any of the lists above, by its type. */
  getTaskDashboard: ({ input }: { input: TaskDashboardInput }, context: Context) => {
    // The team consists of members, not tasks, but is returned under posts like the other lists.
    if (input.type === 'myTeam') {
      const { users, cursor } = pageOfTeam(input, context);
      return { taskDashboard: { posts: users }, cursor };
    }
    // The entries are functions, so that only the chosen list is read and only its access checks
    // run.
    const tasks = {
      room: () => tasksOfRoom(input.roomId ?? 0, input.filterString ?? '', context),
      assignedToMe: () => tasksOf(context.viewer, context),
      createdByMe: () => tasksCreatedBy(context.viewer, context),
      assignedToUser: () => tasksOf(requireMember(context, input.userId ?? 0), context),
    }[input.type]();
    const { shown, cursor } = pageOfTasks(tasks, input);
    return { taskDashboard: { posts: shown.map((task) => taskValue(task, context)) }, cursor };
  },
};

function taskValue({ id, post }: Task, context: Context) {
  // The table name becomes part of the SQL text, so its type admits just two fixed names. A post
  // without a folder passes null, which equals no id, so no row is found.
  const named = (table: 'folders' | 'rooms', itsId: number | null) => {
    const found = context.database.one<Pick<Room, 'id' | 'name'>>(
      `SELECT * FROM ${table} WHERE id = ?`,
      itsId,
    );
    return found && { id: found.id, name: found.name };
  };
  return {
    id,
    content: { title: post.title, form: formValues(post, context) },
    folder: named('folders', post.folder_id),
    room: named('rooms', post.room_id),
    typeSpecificProps: kindProps(post, context),
  };
}
