import { AdminLevel, TaskDashboardType } from '__generated__/globalTypes';
import { GET_ROOMS } from 'app/graphql/hooks/rooms/query/useRooms';
import { test } from 'app/testing/organisation';
import { expect } from 'vitest';
import { useAnalyticsDashboard } from './query/useAnalyticsDashboard';
import { useHelpDeskDashboard } from './query/useHelpDeskDashboard';
import { useLearnerCourses } from './query/useLearnerCourses';
import { useMyTeamUsers } from './query/useMyTeamUsers';
import { PolicyDashboardCompleteness, usePolicyDashboard } from './query/usePolicyDashboard';
import { usePolicyDashboardReport } from './query/usePolicyDashboardReport';
import { useRoomTaskDashboard } from './query/useRoomTaskDashboard';
import { useTaskDashboard } from './query/useTaskDashboard';
import { useTaskDashboardInfo } from './query/useTaskDashboardInfo';
import { useTasksAssignedToMe } from './query/useTasksAssignedToMe';
import { useTasksAssignedToUser } from './query/useTasksAssignedToUser';
import { useTasksCreatedByMe } from './query/useTasksCreatedByMe';
import { TrainingDashboardType, useTrainingDashboard } from './query/useTrainingDashboard';
import { useTrainingDashboardReport } from './query/useTrainingDashboardReport';
import { useUserPolicies } from './query/useUserPolicies';

test('x', async ({ organisation }) => {
  const greta = await organisation.signIn('greta');
  const { getRooms } = await (await organisation.colleague('greta')).run(GET_ROOMS, {});
  const room = (name: string) => getRooms.find((r) => r.name === name)?.id ?? 0;
  const p = await greta.use(() => ({
    tasks: useRoomTaskDashboard({ roomId: room('Season Opening') }),
    info: useTaskDashboardInfo({ roomId: room('Season Opening') }),
    mine: useTasksAssignedToMe(),
    created: useTasksCreatedByMe(),
    team: useMyTeamUsers(),
    user: useTasksAssignedToUser(),
    any: useTaskDashboard({ type: TaskDashboardType.assignedToMe }),
    training: useTrainingDashboard({ type: TrainingDashboardType.room, roomId: room('Safety at Sea') }),
    courses: useTrainingDashboard({ type: TrainingDashboardType.courses }),
    learners: useTrainingDashboard({ type: TrainingDashboardType.learners }),
    my: useTrainingDashboard({ type: TrainingDashboardType.myTraining }),
    lc: useLearnerCourses(),
    tr: useTrainingDashboardReport({}),
    policy: usePolicyDashboard({ roomId: room('House Rules') }),
    up: useUserPolicies({ roomId: room('House Rules') }),
    pr: usePolicyDashboardReport({ roomId: room('House Rules') }),
    an: useAnalyticsDashboard({ roomId: room('All Hands') }),
    hd: useHelpDeskDashboard({ roomId: room('IT Help Desk') }),
  }));
  const c = p.current;
  const f = { searchValue: '', filterString: '' };
  await Promise.all([
    c.tasks.getRoomTaskDashboard(''),
    c.mine.getTasksAssignedToMe('completeness=incomplete&sort=due_date_asc'),
    c.created.getTasksCreatedByMe('sort=due_date_asc'),
    c.team.getMyTeamUsers('type_of_member=both&completeness=all&sort=due_date_asc&debug=1'),
    c.user.getTasksAssignedToUser({ userId: 2, filterString: '' }),
    c.training.getTrainingDashboard(f),
    c.courses.getTrainingDashboard(f),
    c.learners.getTrainingDashboard(f),
    c.my.getTrainingDashboard({ ...f, filterString: 'filter=all' }),
    c.tr.getReport({ email: 'a@b.c' }),
    c.policy.getPolicyDashboard({ searchValue: '', completeness: PolicyDashboardCompleteness.all }),
    c.up.getUserPolicies({ userId: 3 }),
    c.pr.getReport({ searchValue: '', completeness: PolicyDashboardCompleteness.incomplete, email: 'a@b.c' }),
  ]);
  c.any.getTaskDashboard('');
  c.lc.getLearnerCourses(3);
  c.an.getAnalyticsDashboard('2026-12');
  c.hd.getHelpDeskDashboard(0);
  await new Promise((r) => setTimeout(r, 2500));
  console.log(
    String(p.current.hd.error),
    String(p.current.an.error),
    String(p.current.lc.error),
    String(p.current.any.error),
  );
  const r = p.current;
  const short = (v: unknown) => JSON.stringify(v)?.slice(0, 900);
  console.log(
    [
      short({ n: r.tasks.data.posts.length, p: r.tasks.data.progress, more: r.tasks.hasMore }),
      short(r.info.data),
      short(r.mine.data.map((t) => [t.content.title, t.typeSpecificProps])),
      short(r.created.data.length),
      short(r.team.data.slice(0, 3)),
      short(r.user.data.length),
      short(r.any.data),
      short(r.training.data),
      short(r.courses.data),
      short(r.learners.data),
      short(r.my.data),
      short(r.lc.data),
      short(r.policy.data),
      short(r.up.data),
      short(r.an.data),
      short({ ...r.an.data, userPageViews: 0, pageViews: 0, userEngagementMethod: 0 }),
      short(r.hd.data),
      short(r.hd.data?.assignees),
    ].join('\n'),
  );
});
