/*
 * Renders an entry of the task dashboard, which can be a task or a team member. A member's entry
 * gets a footer that can show and hide their tasks, which UserTasks loads by the member's id.
 */
import { TaskListItem, UserProgressListItem } from 'app/_components/SharedDashboardComponents';
import type { TeamUser } from 'app/graphql/hooks/dashboards/query/useMyTeamUsers';
import type { TaskPost } from 'app/graphql/hooks/dashboards/query/useTaskPages';
import { useCallback } from 'react';
import { UserTasks } from './UserTasks';

/**
 * Anything without the `user` marker counts as a task, also when `typeSpecificProps` is null.
 */
const isMember = (item: TaskPost | TeamUser): item is TeamUser =>
  (item.typeSpecificProps as Partial<TeamUser['typeSpecificProps']> | null)?.listItemType === 'user';

/** A task, or a team member with their tasks. */
export function ListItem(item: TaskPost | TeamUser) {
  return isMember(item) ? <TeamMember {...item} /> : <TaskListItem {...item} />;
}

function TeamMember(user: TeamUser) {
  const { id, typeSpecificProps } = user;
  // React treats a new function as a new component type. Without the memo, each render would
  // remount UserTasks and lose its state.
  const Component = useCallback(() => <UserTasks userId={id} />, [id]);
  return (
    <UserProgressListItem
      user={user}
      progress={{ ...typeSpecificProps.task, labelId: 'smart_tasks_completed' }}
      showFooter
      footer={{ showLabelId: 'show_tasks', hideLabelId: 'hide_tasks', Component }}
    />
  );
}
