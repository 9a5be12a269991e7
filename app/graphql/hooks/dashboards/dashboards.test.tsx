/*
 * Runs the dashboard hooks against a test organisation and checks that figures loaded by one query
 * agree with those of another. In most tests a colleague signs in, `use` renders one or more hooks
 * as `page`, and the getters on `page.current` start the requests. `page.current` stands for the
 * latest render, so values are read through it again after each request, often with `expect.poll`
 * because a render can follow later than the response. Changes are made with `run` as some
 * colleague, after which the dashboard is loaded again and compared with the figures noted before.
 */
import { TaskDashboardType } from '__generated__/globalTypes';
import { GET_FORMS } from 'app/graphql/hooks/forms/useForms';
import { PUBLISH_POST } from 'app/graphql/hooks/posts/mutations/usePublishPost';
import { SET_VIEWER_INPUT } from 'app/graphql/hooks/posts/mutations/useSetViewerInput';
import { GET_POST_COMMENTS } from 'app/graphql/hooks/posts/query/getPostComments';
import { GET_ROOMS } from 'app/graphql/hooks/rooms/query/useRooms';
import { GET_SEARCH_RESULTS } from 'app/graphql/hooks/search/query/useSearchResults';
import { DISABLE_USER } from 'app/graphql/hooks/user/mutations/useDisableUser';
import { test as base, type Colleague } from 'app/testing/organisation';
import { comment, newestPostIn, postsIn } from 'app/testing/posts';
import { expect } from 'vitest';
import { useAnalyticsDashboard } from './query/useAnalyticsDashboard';
import { GET_HELP_DESK_DASHBOARD, useHelpDeskDashboard } from './query/useHelpDeskDashboard';
import { useLearnerCourses } from './query/useLearnerCourses';
import { useMyTeamUsers } from './query/useMyTeamUsers';
import {
  GET_POLICY_DASHBOARD,
  PolicyDashboardCompleteness,
  usePolicyDashboard,
} from './query/usePolicyDashboard';
import { usePolicyDashboardReport } from './query/usePolicyDashboardReport';
import { useRoomTaskDashboard } from './query/useRoomTaskDashboard';
import { useTaskDashboard } from './query/useTaskDashboard';
import { useTaskDashboardInfo } from './query/useTaskDashboardInfo';
import { useTasksAssignedToMe } from './query/useTasksAssignedToMe';
import { useTasksAssignedToUser } from './query/useTasksAssignedToUser';
import { useTasksCreatedByMe } from './query/useTasksCreatedByMe';
import { TrainingDashboardType, useTrainingDashboard } from './query/useTrainingDashboard';
import { useTrainingDashboardReport } from './query/useTrainingDashboardReport';
import { GET_USER_POLICIES, useUserPolicies } from './query/useUserPolicies';
import type { Lesson } from './records';
import { useDashboardSubscription } from './subscriptions/useDashboardSubscription';

const INES = 1;
const TOMAS = 2;

/** Greta administers the app, so she sees every dashboard. */
const test = base.extend<{ room: (name: string) => number }>({
  // Loads the rooms once as Greta and hands the test a plain lookup from name to id. The lookup
  // can be called without awaiting, and a name that isn't found gives 0.
  room: async ({ organisation }, use) => {
    const greta = await organisation.colleague('greta');
    const { getRooms } = await greta.run(GET_ROOMS, {});
    await use((name) => getRooms.find((room) => room.name === name)?.id ?? 0);
  },
});

/** The username for a display name. */
const nameOf = (member?: { displayName: string }) => member?.displayName.split(' ')[0]?.toLowerCase() ?? '';

/**
 * Accepts a policy as the given member by storing the value 1 in the `viewer_input` field of the
 * policy form. The field's id is looked up by type, and is 0 if there is no such form or field.
 */
async function acceptPolicy(member: Colleague, postId: number) {
  const policyForm = (await member.run(GET_FORMS, {})).getForms.find(({ type }) => type === 'policy');
  const formFieldId = policyForm?.fields.find(({ type }) => type === 'viewer_input')?.id ?? 0;
  await member.run(SET_VIEWER_INPUT, { input: { postId, formFieldId, value: 1 } });
}

test("a room's tasks load page by page with the page's filters", async ({ organisation, room }) => {
  const greta = await organisation.signIn('greta');
  const roomId = String(room('Season Opening'));
  // The room dashboard's own members are spread onto the page, while the filter options sit under
  // `info`, so the two hooks' `data` don't overwrite each other.
  const page = await greta.use(() => ({
    ...useRoomTaskDashboard({ roomId }),
    info: useTaskDashboardInfo({ roomId }).data,
  }));
  // Until the first page has been asked for, the hook gives its empty defaults, and asking for a
  // further page rejects because there is none to continue from.
  expect(page.current).toMatchObject({ hasMore: false, loading: false, data: { posts: [], progress: {} } });
  await expect(page.current.fetchMoreTasks('')).rejects.toThrow();

  await page.current.getRoomTaskDashboard('');
  await expect.poll(() => page.current.hasMore).toBe(true);
  const firstPage = page.current.data.posts;
  // Each round notes the length before it fetches and then waits for the list to grow. Without
  // that wait, the loop condition could read `hasMore` from a render that precedes the new page.
  while (page.current.hasMore) {
    const loaded = page.current.data.posts.length;
    await page.current.fetchMoreTasks('');
    await expect.poll(() => page.current.data.posts.length).toBeGreaterThan(loaded);
  }
  const ids = page.current.data.posts.map(({ id }) => id);
  // Counting distinct ids catches a page that repeats one task and skips another: 45 tasks loaded
  // that way still give 45 entries, but only 44 ids.
  expect(new Set(ids).size).toBe(page.current.data.progress.totalTasks);

  // A refetch goes back to the first page and drops the further ones, so `hasMore` is true again.
  await page.current.refetch();
  await expect.poll(() => page.current.data.posts).toEqual(firstPage);
  expect(page.current.hasMore).toBe(true);

  // The status options come from the server, and the second is picked by position. Its value is
  // percent-encoded because it becomes part of a query string.
  const [, notCompleted] = page.current.info?.statusOptions ?? [];
  const done = encodeURIComponent(notCompleted?.value ?? '');
  await page.current.getRoomTaskDashboard(`assigned_to=${TOMAS}&done=${done}&adv_custom_sort=due_date%3Aasc`);
  // The wait ends once the list is shorter than the unfiltered first page, which tells the
  // filtered result from the old one.
  await expect.poll(() => page.current.data.posts.length).toBeLessThan(firstPage.length);
  // Serialising the form lets the assignee and status be found at whatever depth they are nested.
  // `JSON.stringify` puts no space after a colon, so the expected texts have none either.
  const forms = page.current.data.posts.map(({ content }) => JSON.stringify(content.form));
  for (const form of forms) expect(form).toContain(`"user_id":${TOMAS}`);
  expect(forms.join()).not.toContain('"value":"completed"');
});

test('a team lead sees the same tasks as each member of the team', async ({ organisation }) => {
  const tomas = await organisation.signIn('tomas');
  const page = await tomas.use(() => ({
    team: useMyTeamUsers(),
    theirs: useTasksAssignedToUser(),
    mine: useTasksAssignedToMe(),
    given: useTasksCreatedByMe(),
    any: useTaskDashboard({ type: TaskDashboardType.assignedToMe }),
  }));
  await page.current.team.getMyTeamUsers('type_of_member=both&completeness=all&sort=due_date_asc&debug=1');
  await expect.poll(() => page.current.team.data.length).toBeGreaterThan(3);
  // Looks for a member whose tasks fit on one page, since the lists below are loaded without
  // fetching more. Having some but not all tasks completed keeps both filtered counts above 0 and
  // below the total.
  const busy = page.current.team.data.find(({ typeSpecificProps }) => {
    const { total, completed } = typeSpecificProps.task;
    return total < 20 && completed > 0 && completed < total;
  });
  if (!busy) throw new Error('No team member has fewer than 20 tasks, some of them completed');
  const { total, completed } = busy.typeSpecificProps.task;
  // With 7 tasks of which 3 are completed, the three filters must give 7, 3 and 4 tasks.
  for (const [filterString, count] of [
    ['', total],
    ['completeness=completed', completed],
    ['completeness=incomplete', total - completed],
  ] as const) {
    await page.current.theirs.getTasksAssignedToUser({ userId: busy.id, filterString });
    await expect.poll(() => page.current.theirs.data.length).toBe(count);
  }

  // This getter returns no promise, so its result is polled for below. Both requests use the same
  // sort order because the ids are compared in sequence.
  page.current.any.getTaskDashboard('sort=creation_date_asc');
  await page.current.mine.getTasksAssignedToMe('sort=creation_date_asc');
  await expect.poll(() => page.current.any.data?.posts.length).toBeGreaterThan(0);
  const ids = page.current.mine.data.map(({ id }) => id);
  expect(page.current.any.data?.posts.map(({ id }) => id)).toEqual(ids);
  await page.current.given.getTasksCreatedByMe('q=zzz');
  expect(page.current.given.data).toEqual([]);
});

test('an accepted policy counts at once, and each report request sends an email', async ({
  organisation,
  room,
}) => {
  const roomId = room('House Rules');
  const greta = await organisation.signIn('greta');
  // The policies are fetched with `network-only` so that the list of open ones comes from the
  // server and not from the cache.
  const page = await greta.use(() => ({
    ...usePolicyDashboard({ roomId }),
    policies: useUserPolicies({ roomId, fetchPolicy: 'network-only' }),
    report: usePolicyDashboardReport({ roomId }),
    isOutdated: useDashboardSubscription({ roomId }).dashboardHasNewPost,
  }));
  // With this filter, the first member listed is one who still has a policy to accept.
  const everybody = { searchValue: '', completeness: PolicyDashboardCompleteness.incomplete };
  await page.current.getPolicyDashboard(everybody);
  await expect.poll(() => page.current.data.users?.length).toBeGreaterThan(0);
  const [late] = page.current.data.users ?? [];
  if (!late) throw new Error('No member has an unaccepted policy');
  // Searching for the name in capitals also shows that case doesn't matter.
  const filter = { ...everybody, searchValue: late.displayName.toUpperCase() };
  // The filter changes to `all` so that the member stays listed after accepting. Someone going
  // from 3 to 4 of 4 policies would drop out of the incomplete ones.
  await page.current.getPolicyDashboard({ ...filter, completeness: PolicyDashboardCompleteness.all });
  // Gives one entry for each listed member, so comparing it with a one-element array also proves
  // that the search finds exactly one person.
  const accepted = () => page.current.data.users?.map(({ typeSpecificProps }) => typeSpecificProps?.accepted);
  const before = late.typeSpecificProps?.accepted ?? 0;
  await expect.poll(accepted).toEqual([before]);
  await page.current.policies.getUserPolicies({ userId: late.id });
  await expect.poll(() => page.current.policies.data.length).toBeGreaterThan(0);
  const open = page.current.policies.data.find(({ completed }) => !completed)?.postId ?? 0;

  const member = await organisation.colleague(nameOf(late));
  await acceptPolicy(member, open);
  // The subscription must announce the change before the refetch, which then brings the new count.
  await expect.poll(() => page.current.isOutdated).toBe(true);
  await page.current.refetch();
  await expect.poll(accepted).toEqual([before + 1]);

  const report = { ...filter, email: 'greta@harbourpine.example' };
  expect(await page.current.report.getReport(report)).toBe(true);
  // The second request has the same variables as the first. If the cache answered it, only one
  // email would be sent.
  await page.current.report.getReport(report);
  // Reads the sent emails from the organisation's development server and counts the reports among
  // them.
  const mails = await (await fetch(`${organisation.organisationUrl}/development/mails`)).text();
  expect(mails.match(/Policy report/g)).toHaveLength(2);
  await expect(page.current.report.getReport({ ...report, email: '' })).rejects.toThrow('email address');
  // The member whose figures were shown can't load the dashboard themselves: the server refuses
  // with a message about owners.
  await expect(member.run(GET_POLICY_DASHBOARD, { input: { roomId } })).rejects.toThrow('owners');
});

test("the figures that one dashboard loads for a member don't replace those of another", async ({
  organisation,
  room,
}) => {
  const { client } = await organisation.signIn('greta');
  // A member of both rooms has one id but separate figures in each. A cache that merged users by
  // id alone would let the All Hands counts overwrite those of House Rules, and the repeated query
  // would then differ.
  const policiesOf = (name: string) =>
    client.query({ query: GET_POLICY_DASHBOARD, variables: { input: { roomId: room(name) } } });
  const rules = await policiesOf('House Rules');
  await policiesOf('All Hands');
  expect(await policiesOf('House Rules')).toEqual(rules);
});

test('the course, learner and lesson dashboards show the same progress', async ({ organisation, room }) => {
  const greta = await organisation.signIn('greta');
  const roomId = room('Safety at Sea');
  const page = await greta.use(() => ({
    room: useTrainingDashboard({ type: TrainingDashboardType.room, roomId }),
    courses: useTrainingDashboard({ type: TrainingDashboardType.courses }),
    learners: useTrainingDashboard({ type: TrainingDashboardType.learners }),
    mine: useTrainingDashboard({ type: TrainingDashboardType.myTraining }),
    learner: useLearnerCourses(),
    report: useTrainingDashboardReport({}),
  }));
  const everything = { searchValue: '', filterString: '' };
  // The room's list is limited to learners who have completed the course, so that its length can
  // be compared with the course's own count.
  await Promise.all([
    page.current.room.getTrainingDashboard({ ...everything, filterString: '&filter=complete' }),
    page.current.courses.getTrainingDashboard(everything),
    page.current.learners.getTrainingDashboard(everything),
    page.current.mine.getTrainingDashboard({ ...everything, filterString: 'filter=all' }),
    page.current.report.getReport({ email: 'greta@harbourpine.example' }),
  ]);
  await expect.poll(() => page.current.mine.data?.progress.totalCourses).toBe(2);
  // A course is listed under the id of its room, which is how the two dashboards are matched.
  const course = page.current.courses.data?.items.find(({ id }) => id === roomId)?.typeSpecificProps;
  const graduates = page.current.room.data?.items ?? [];
  // Three figures must agree: the course's count of finished learners, the room's total, and the
  // number of learners listed.
  expect(course?.learnersCompleted).toBe(page.current.room.data?.progress.totalCompleted);
  expect(graduates).toHaveLength(course?.learnersCompleted ?? 0);

  // Keeps the first page and its progress, to show that loading more appends 20 learners without
  // changing what was there.
  const { progress, items = [] } = page.current.learners.data ?? {};
  expect(items).toHaveLength(20);
  await page.current.learners.fetchMore(everything);
  await expect.poll(() => page.current.learners.data?.items).toHaveLength(40);
  expect(page.current.learners.data?.items.slice(0, 20)).toEqual(items);
  expect(page.current.learners.data?.progress).toEqual(progress);

  const [graduate] = graduates;
  // Nothing is returned to await here, so the poll waits for the course to appear. Its lessons
  // must equal those that the room dashboard gave for the same learner.
  page.current.learner.getLearnerCourses(graduate?.id ?? 0);
  await expect
    .poll(() => page.current.learner.data.find(({ id }) => id === roomId))
    .toMatchObject({
      typeSpecificProps: { lessons: graduate?.typeSpecificProps?.lessons },
    });

  const { run } = await organisation.colleague('greta');
  // Disabling a learner takes them out of the course's figures: with 5 graduates, the count must
  // fall to 4.
  await run(DISABLE_USER, { userId: graduate?.id ?? 0 });
  page.current.courses.getTrainingDashboard(everything);
  await expect
    .poll(() => page.current.courses.data?.items.find(({ id }) => id === roomId)?.typeSpecificProps)
    .toMatchObject({ learnersCompleted: graduates.length - 1 });
});

test('a change on a further page of a dashboard appears there', async ({ organisation, room }) => {
  const greta = await organisation.signIn('greta');
  const roomId = room('House Rules');
  const page = await greta.use(() => usePolicyDashboard({ roomId }));
  const everybody = { searchValue: '', completeness: PolicyDashboardCompleteness.all };
  await page.current.getPolicyDashboard(everybody);
  await expect.poll(() => page.current.data.users).toHaveLength(20);
  await page.current.fetchMore(everybody);
  await expect.poll(() => page.current.data.users).toHaveLength(40);
  // Missing figures count as 0, and 0 is not below 0, so a member without figures isn't taken for
  // a late one.
  const isLate = (user: { typeSpecificProps?: { accepted?: number; policyCount?: number } | null }) =>
    (user.typeSpecificProps?.accepted ?? 0) < (user.typeSpecificProps?.policyCount ?? 0);
  // Skipping the first 20 users picks someone from the second page, which a reload of the first
  // page alone would leave unchanged.
  const late = page.current.data.users?.slice(20).find(isLate);
  // Finds the member by id on each call, because loading again replaces the list.
  const accepted = () =>
    page.current.data.users?.find(({ id }) => id === late?.id)?.typeSpecificProps?.accepted;
  const before = accepted() ?? 0;

  const { getUserPolicies } = await (await organisation.colleague('greta')).run(GET_USER_POLICIES, {
    input: { roomId, userId: late?.id ?? 0 },
  });
  const open = (getUserPolicies as Lesson[]).find(({ completed }) => !completed)?.postId ?? 0;
  await acceptPolicy(await organisation.colleague(nameOf(late)), open);
  // Unlike `refetch`, which returns to the first page, `refresh` updates the pages already loaded,
  // so 40 users must remain.
  await page.current.refresh();
  await expect.poll(accepted).toBe(before + 1);
  expect(page.current.data.users).toHaveLength(40);
});

test('each help desk figure links to its tickets', async ({ organisation, room }) => {
  const greta = await organisation.signIn('greta');
  const roomId = room('IT Help Desk');
  const page = await greta.use(() => useHelpDeskDashboard({ roomId }));
  page.current.getHelpDeskDashboard(30);
  await expect.poll(() => page.current.data?.summary?.length).toBe(4);
  const { status = [], urgency = [], category = [], assignees } = page.current.data ?? {};
  // Takes every status, urgency and category, but just the first three assignees with open
  // tickets, to limit the number of searches.
  const rows = [...status, ...urgency, ...category, ...(assignees?.open ?? []).slice(0, 3)];
  expect(rows.length).toBeGreaterThan(6);
  for (const { href, count } of rows) {
    // Takes the part of the link after the question mark and adds the dashboard's period, so that
    // the search covers the same 30 days as the figure.
    const searchValue = `${href?.split('?')[1]}&days_back=30`;
    const { data } = await greta.client.query({
      query: GET_SEARCH_RESULTS,
      variables: { input: { searchValue } },
    });
    const found = data?.getSearchResults;
    // A search gives at most 30 results here, so a figure of 42 must find 30 and one of 12 must
    // find 12. This 30 is unrelated to the number of days. Including `href` on both sides makes a
    // failure name the link.
    expect({ href, found: found?.results.length }).toEqual({ href, found: Math.min(count, 30) });
  }

  const ines = await organisation.colleague('ines');
  const untilClosed = () => page.current.data?.summary?.find(({ id }) => id === 'averageCloseTime')?.count;
  const before = untilClosed();
  // The statuses are those from before the next change. A later lookup of a closed ticket
  // therefore finds one that was closed already, not the one that Greta is about to close.
  const tickets = await postsIn(ines, 'IT Help Desk');
  const ticketThatIs = (wanted: string) =>
    tickets.find(({ typeSpecificProps }) => (typeSpecificProps as { status?: string }).status === wanted)
      ?.id ?? 0;
  const content = { form: { ticket_status: 'Closed' } };
  const postId = ticketThatIs('Open');
  await (await organisation.colleague('greta')).run(PUBLISH_POST, { input: { postId, content } });
  await page.current.refetch();
  // One more closed ticket enters the average, so the figure has to move.
  await expect.poll(untilClosed).not.toBe(before);
  // A comment on a closed ticket doesn't change the time to close.
  const afterwards = untilClosed();
  await comment(ines, ticketThatIs('Closed'), 'Thanks!');
  await page.current.refetch();
  expect(untilClosed()).toBe(afterwards);

  await expect(ines.run(GET_HELP_DESK_DASHBOARD, { input: { roomId, daysBack: 0 } })).rejects.toThrow(
    'owners',
  );
});

test("a room's analytics count the visits of a month and name the visitors", async ({
  organisation,
  room,
}) => {
  const greta = await organisation.signIn('greta');
  const roomId = room('All Hands');
  // The leading zeros make the room id a string such as "0012", which the hook has to turn into a
  // number. With `network-only`, asking for the same month twice reaches the server both times.
  const page = await greta.use(() =>
    useAnalyticsDashboard({ roomId: `00${roomId}`, fetchPolicy: 'network-only' }),
  );
  // The first seven characters of the ISO date are the year and month in UTC, such as "2027-03".
  const month = new Date().toISOString().slice(0, 7);
  const ines = await organisation.colleague('ines');
  const postId = await newestPostIn(ines, 'All Hands');
  // Loading a post's comments counts as a visit. This first one comes before the figures are read,
  // so the next is a repeat visit by the same person.
  await ines.run(GET_POST_COMMENTS, { postId });
  page.current.getAnalyticsDashboard(month);
  // Adds up the values of a series, and gives undefined while there is no data.
  const visits = (counting: 'overall' | 'unique') =>
    page.current.data?.pageViews?.[counting]?.values.reduce((sum, value) => sum + value, 0);
  await expect.poll(() => page.current.data?.mostViewedPosts?.length).toBeGreaterThan(0);
  const [before = 0] = [visits('overall')];
  await ines.run(GET_POST_COMMENTS, { postId });
  page.current.getAnalyticsDashboard(month);
  await expect.poll(() => visits('overall')).toBe(before + 1);
  // The repeat visit raises the overall count but not the unique one: if overall goes from 10 to
  // 11, unique stays at 10 or less.
  expect(visits('unique')).toBeLessThan(before + 1);
  expect(page.current.data?.userEngagementMethod?.appEmail?.map(({ id }) => id)).toContain(INES);
});
