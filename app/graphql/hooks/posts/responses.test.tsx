/*
 * Tests responses to posts, reports by email, reminders and form fields that can be edited in
 * place. The tests find a post by its room, read the id of the response field from the form where
 * they need it, and compare the rendered hooks with what a second client gets from the server.
 * `simulateFaults` reorders or drops requests where the order of quick changes matters.
 */
import { GET_FORM } from 'app/graphql/hooks/forms/getForm';
import {
  useRenotifyPostUsers,
  useRenotifyPostUsersWhoHaventResponded,
  useRenotifyViewerInputUsers,
} from 'app/graphql/hooks/notifications';
import {
  GET_NOTIFICATION_LIST,
  NotificationListType,
} from 'app/graphql/hooks/notifications/query/useNotificationList';
import { test } from 'app/testing/organisation';
import { newestPostIn } from 'app/testing/posts';
import { simulateFaults } from 'app/testing/simulateFaults';
import { expect } from 'vitest';
import { page } from 'vitest/browser';
import { useAdminCheckInUser } from './mutations/useAdminCheckInUser';
import { useAdminSetViewerInput } from './mutations/useAdminSetViewerInput';
import { usePublishPostFormField } from './mutations/usePublishPostFormField';
import { useSendPostViewsReport } from './mutations/useSendPostViewsReport';
import { useSendViewerInputReport } from './mutations/useSendViewerInputReport';
import { SET_VIEWER_INPUT, useSetViewerInput } from './mutations/useSetViewerInput';
import { GET_POST } from './query/getPost';
import { useLiveResponseStats } from './query/useLiveResponseStats';
import { useMultiAppWhoViewed } from './query/useMultiAppWhoViewed';
import { usePost } from './query/usePost';
import { usePostViewerInputStats } from './query/usePostViewerInputStats';

/**
 * Reads the member's response and the number attending from a post's untyped form content. The
 * form itself has to be defined, since destructuring undefined throws, while a missing field or
 * value gives undefined.
 */
function answerIn(form: unknown) {
  const { viewer_input } = form as {
    viewer_input?: { value?: { viewer_input?: unknown; total_attending?: number } };
  };
  return viewer_input?.value;
}

test("a response appears at once, counts for the room's administrators, and can be changed by them", async ({
  organisation,
}) => {
  const ines = await organisation.colleague('ines');
  const postId = await newestPostIn(ines, 'Sports & Outings');
  const greta = await organisation.signIn('greta');
  const post = await greta.use(() => usePost({ postId }));
  await expect.poll(() => post.current.data?.form?.id).toBeTypeOf('number');
  const { getForm } = await ines.run(GET_FORM, { formId: post.current.data?.form?.id ?? 0 });
  // The mutation needs the id of the field as well as the post's. The post provides the form's id,
  // and the form lists its fields.
  const formFieldId = getForm.fields.find(({ type }) => type === 'viewer_input')?.id ?? 0;
  // Gives Ines a known response before the panel mounts, which the administrator's changes below
  // start from.
  await ines.run(SET_VIEWER_INPUT, { input: { postId, formFieldId, value: 'Not Attending' } });

  // Three lists of the same post with different filters stay mounted for the whole test, so each
  // change has to reach lists that are already loaded, not just newly opened ones.
  const panel = await greta.use(() => ({
    ...useSetViewerInput({ postId, formFieldId }),
    coming: usePostViewerInputStats({ postId, responseFilter: 'Attending' }).data,
    found: usePostViewerInputStats({ postId, responseFilter: 'all', searchQuery: 'ines mo' }).data,
    unanswered: usePostViewerInputStats({ postId, responseFilter: 'no_response' }).data?.users ?? [],
  }));
  await expect.poll(() => panel.current.found?.users[0]?.response).toBe('Not Attending');
  expect(panel.current.coming?.counts.requestedStatus).toBe(panel.current.coming?.users.length);

  // Awaited only after the poll, so that the response can be seen in the post before the request
  // has finished.
  const answering = panel.current.setViewerInput('Attending');
  await expect
    .poll(() => answerIn(post.current.data?.content?.form))
    .toMatchObject({ viewer_input: 'Attending' });
  await answering;
  // Greta is attending now, so the total is at least 1.
  expect(answerIn(post.current.data?.content?.form)?.total_attending).toBeGreaterThan(0);
  await expect
    .poll(() => panel.current.coming?.users.map(({ user }) => user.displayName))
    .toContain('Greta Halloran');

  // The search for 'ines mo' puts Ines first, so this is her id, and the same entry shows the
  // effect of each change below.
  const userId = panel.current.found?.users[0]?.user.id ?? 0;
  const row = await greta.use(() => ({
    ...useAdminSetViewerInput({ postId, userId }),
    ...useAdminCheckInUser({ postId, userId }),
  }));
  // Checking in a member also sets the response: Ines goes from 'Not Attending' to 'Attending'.
  expect(await row.current.adminCheckInUser()).toBe(true);
  await expect
    .poll(() => panel.current.found?.users[0])
    .toMatchObject({ response: 'Attending', checkedIn: true });
  // The reverse holds, too. Changing the response to 'Not Attending' removes the check-in.
  expect(await row.current.adminSetViewerInput({ newValue: 'Not Attending' })).toBe(true);
  await expect
    .poll(() => panel.current.found?.users[0])
    .toMatchObject({ response: 'Not Attending', checkedIn: false });
  // A response that the form doesn't offer resolves to false and shows a toast, rather than
  // throwing.
  expect(await row.current.adminSetViewerInput({ newValue: 'Perhaps' })).toBe(false);
  await expect.element(page.getByRole('alert')).toHaveTextContent('Choose one of the responses.');

  // A panel that opens later shows responses from before.
  await ines.run(SET_VIEWER_INPUT, { input: { postId, formFieldId, value: 'Attending' } });
  // Mounting the hook refetches once, which brings in the response that Ines has just given from
  // another client. From then on, it refetches on each event of the post.
  await greta.use(() => useLiveResponseStats({ postId }));
  await expect
    .poll(() => panel.current.coming?.users.map(({ user }) => user.displayName))
    .toContain('Ines Moreau');
  // The panel updates after each response, even if the post itself doesn't change.
  for (const { user } of panel.current.unanswered.slice(0, 3)) {
    // `slice` has copied up to three members before the loop starts, so the shrinking `unanswered`
    // list doesn't affect which ones are visited. Waiting for each member to disappear before the
    // next one responds ties every update to a single response.
    const member = await organisation.colleague(user.alias ?? '');
    await member.run(SET_VIEWER_INPUT, { input: { postId, formFieldId, value: 'Not Attending' } });
    await expect.poll(() => panel.current.unanswered.some(({ user: { id } }) => id === user.id)).toBe(false);
  }
});

test('the last of several responses wins, despite a slow or failing network', async ({ organisation }) => {
  const ines = await organisation.signIn('ines');
  // The same member on a second client, which reads what the server has saved, independently of
  // the cache under test.
  const colleague = await organisation.colleague('ines');
  const postId = await newestPostIn(colleague, 'Sports & Outings');
  const { getPost } = await colleague.run(GET_POST, { postId });
  const { getForm } = await colleague.run(GET_FORM, { formId: getPost.form?.id ?? 0 });
  const formFieldId = getForm.fields.find(({ type }) => type === 'viewer_input')?.id ?? 0;
  const post = await ines.use(() => ({
    ...usePost({ postId }),
    ...useSetViewerInput({ postId, formFieldId }),
  }));
  // The form has to be loaded before the first response, and `answerIn` needs it as well.
  await expect.poll(() => post.current.data?.content?.form).toBeDefined();

  // Keyed by request number. The third request is lost and the fifth stays unanswered, while
  // numbers without an entry count as 'answered'.
  const fates = { 3: 'lost', 5: 'unanswered' } as const;
  simulateFaults({ outcomeOf: (request) => fates[request as keyof typeof fates] ?? 'answered' });
  const answers = ['Attending', 'Not Attending', 'Attending', 'Not Attending'];
  // `map` starts all four calls without waiting in between, so they overlap.
  const outcomes = answers.map((answer) => post.current.setViewerInput(answer));
  // Each call has to resolve with data, including those whose request failed or was overtaken by a
  // later response.
  expect((await Promise.all(outcomes)).every(({ data }) => data)).toBe(true);
  const saved = (await colleague.run(GET_POST, { postId })).getPost.content.form;
  expect(answerIn(saved)?.viewer_input).toBe('Not Attending');
  // Compares the whole value, so the number attending has to match the server's as well as the
  // response.
  expect(answerIn(post.current.data?.content?.form)).toEqual(answerIn(saved));
});

test('each report request sends an email, and members can be reminded', async ({ organisation }) => {
  const tomas = await organisation.colleague('tomas');
  const postId = await newestPostIn(tomas, 'House Rules');
  const greta = await organisation.signIn('greta');
  const panel = await greta.use(() => ({
    ...useSendPostViewsReport({ postId }),
    ...useSendViewerInputReport({ postId }),
    ...useMultiAppWhoViewed(),
    ...useRenotifyPostUsers({ postId }),
    ...useRenotifyPostUsersWhoHaventResponded({ postId }),
    ...useRenotifyViewerInputUsers({ postId, viewerInputValue: '0' }),
  }));
  const email = 'office@harbourpine.example';
  expect((await panel.current.sendPostViewsReport(email)).data?.sendPostViewsReport).toBe(true);
  expect((await panel.current.sendViewerInputReport(email)).data?.sendViewerInputReport).toBe(true);
  // Once as a string and once as a number, which `toInteger` turns into identical variables. The
  // second request still has to reach the server, which a cached result would prevent.
  for (const id of [String(postId), postId]) await panel.current.getMultiAppWhoViewed({ postId: id, email });
  const mails = await (await fetch(`${organisation.organisationUrl}/development/mails`)).text();
  // One email comes from `sendPostViewsReport` and two from the loop, which makes three. Only
  // `sendViewerInputReport` sends one about responses.
  expect(mails.match(/Who viewed/g)).toHaveLength(3);
  expect(mails.match(/Responses to/g)).toHaveLength(1);
  // Unlike a rejected like, an invalid address makes the call itself reject.
  await expect(panel.current.sendPostViewsReport('nowhere')).rejects.toThrow('email address');

  await panel.current.renotifyPostUsers();
  await panel.current.renotifyPostUsersWhoHaventResponded();
  expect((await panel.current.renotifyViewerInputUsers()).data?.renotifyViewerInputUsers).toBe(true);
  const unanswered = await greta.use(() =>
    usePostViewerInputStats({ postId, responseFilter: 'no_response' }),
  );
  // With at least two members who haven't responded, one remains even if Greta is left out below.
  await expect.poll(() => unanswered.current.data?.counts.noResponse).toBeGreaterThan(1);
  const reminded = unanswered.current.data?.users
    .map(({ user }) => user.alias ?? '')
    .find((alias) => alias !== 'greta');
  const member = await organisation.colleague(reminded ?? '');
  // The reminder is checked from the member's side: it has to be the first entry of the priority
  // list, and unread.
  const { getNotificationList } = await member.run(GET_NOTIFICATION_LIST, {
    input: { type: NotificationListType.priority, pageSize: 30 },
  });
  expect(getNotificationList.notificationList[0]).toMatchObject({
    id: postId,
    type: 'targeted',
    read: false,
  });
});

test('a field that readers can change in place shows its new value at once', async ({ organisation }) => {
  const ines = await organisation.signIn('ines');
  const colleague = await organisation.colleague('ines');
  const postId = await newestPostIn(colleague, 'IT Help Desk');
  const post = await ines.use(() => ({ ...usePost({ postId }), ...usePublishPostFormField({ postId }) }));
  await expect.poll(() => post.current.data?.content?.form).toBeDefined();
  // Reads through `current` on each call, so a poll sees the latest render. The cast is needed
  // because the form's content has no type for its fields.
  const status = () => {
    const form = post.current.data?.content?.form as { ticket_status?: { value: string } } | undefined;
    return form?.ticket_status?.value;
  };
  const change = (formFieldValue: string) =>
    post.current.publishPostFormField({ formFieldName: 'ticket_status', formFieldValue });
  const changing = change('In Progress');
  await expect.poll(status).toBe('In Progress');
  expect((await changing).data?.publishPost.id).toBe(postId);
  // Checked again after the response, to show that the optimistic value isn't replaced by the old
  // one.
  expect(status()).toBe('In Progress');

  // Delays the first of two quick changes.
  const delays = [300, 0];
  // `shift` gives 300 to the first request and 0 to the second. The list is empty after that, so
  // later requests aren't delayed either.
  simulateFaults({ delay: () => delays.shift() ?? 0 });
  // 'Closed' could overtake the delayed 'Assigned' if both were simply sent off. The last change
  // has to win on the server and in the rendered post, so both are checked.
  await Promise.all([change('Assigned'), change('Closed')]);
  const { getPost } = await colleague.run(GET_POST, { postId });
  expect(getPost.content.form).toMatchObject({ ticket_status: { value: 'Closed' } });
  await expect.poll(status).toBe('Closed');
});
