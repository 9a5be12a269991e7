/*
 * Checks whom the server notifies of posts, tasks, edits, approvals, comments and likes, and with
 * which words. The tests send the application's own GraphQL documents as different members, then
 * read each member's reason with `notificationOf`. As that call also marks everything as read,
 * each expectation covers only what has happened since the member's previous one, and `undefined`
 * means that nothing new has arrived for the post. Steps and expectations therefore can't be
 * reordered freely.
 */
import type { NotifyPolicy } from '__generated__/globalTypes';
import { APPROVE_POST } from 'app/graphql/hooks/posts/mutations/useApprovePost';
import { CREATE_POST_DRAFT } from 'app/graphql/hooks/posts/mutations/useCreatePostDraft';
import { CREATE_PRIVATE_POST_DRAFT } from 'app/graphql/hooks/posts/mutations/useCreatePrivatePostDraft';
import { LIKE_COMMENT } from 'app/graphql/hooks/posts/mutations/useLikeComment';
import { LIKE_POST } from 'app/graphql/hooks/posts/mutations/useLikePost';
import { MARK_ALL_READ } from 'app/graphql/hooks/posts/mutations/useMarkAllRead';
import { PUBLISH_POST } from 'app/graphql/hooks/posts/mutations/usePublishPost';
import { PUBLISH_POST_COMMENT } from 'app/graphql/hooks/posts/mutations/usePublishPostComment';
import { PUBLISH_PRIVATE_POST } from 'app/graphql/hooks/posts/mutations/usePublishPrivatePost';
import { UNLIKE_COMMENT } from 'app/graphql/hooks/posts/mutations/useUnlikeComment';
import { UNSUBSCRIBE_FROM_POST } from 'app/graphql/hooks/posts/mutations/useUnsubscribeFromPost';
import { GET_POST } from 'app/graphql/hooks/posts/query/getPost';
import { type Colleague, test } from 'app/testing/organisation';
import { comment, newestPostIn } from 'app/testing/posts';
import { expect } from 'vitest';
import { GET_NOTIFICATION_LIST } from './query/useNotificationList';

/** What the member's newest unread notification about the post says. Then marks all notifications as read. */
async function notificationOf({ run }: Colleague, postId: number) {
  const input = { type: 'priority', filters: { showUnread: true } };
  const { getNotificationList } = await run(GET_NOTIFICATION_LIST, { input });
  // Sent after the list was read, and also if the post isn't in it. Notifications about other
  // posts are marked as well.
  await run(MARK_ALL_READ, { input: { type: 'notifications' } });
  return getNotificationList.notificationList.find(({ id }) => id === postId)?.reason;
}

/**
 * Creates an unpublished draft and returns its id. Rooms are known here only by name, so the
 * folder is taken from the newest post in the room; the room needs a post for that.
 */
async function draftIn(author: Colleague, roomName: string, content: object) {
  const { getPost } = await author.run(GET_POST, { postId: await newestPostIn(author, roomName) });
  const input = { folderId: getPost.folder?.id ?? 0, content };
  return (await author.run(CREATE_POST_DRAFT, { input })).createPostDraft.id;
}

test('everybody in a private conversation is notified of edits and comments until they unsubscribe', async ({
  organisation,
}) => {
  const [greta, ines, tomas] = [
    await organisation.colleague('greta'),
    await organisation.colleague('ines'),
    await organisation.colleague('tomas'),
  ];
  // The expectations below show whose ids these are: 1 is the second member of the list above, and
  // 2 the third.
  const input = { content: { title: 'Your trial shift' }, recipientUserIds: [1] };
  const { createPrivatePostDraft: post } = await greta.run(CREATE_PRIVATE_POST_DRAFT, { input });
  const postId = post.id;
  await greta.run(PUBLISH_PRIVATE_POST, { input: { postId } });
  // The results keep the order of the members: the author, the first recipient, and the one who is
  // added later.
  const notifications = () => Promise.all([greta, ines, tomas].map((one) => notificationOf(one, postId)));
  const sent = 'Greta Halloran sent you a message';
  expect(await notifications()).toEqual([undefined, sent, undefined]);
  // Another of Greta's devices still showed the draft.
  await greta.run(PUBLISH_PRIVATE_POST, { input: { postId, recipientUserIds: [1, 2] } });
  const edited = 'Greta Halloran edited a post that you’re subscribed to';
  // Publishing again with one more recipient counts as an edit for the first one, but as a new
  // message for the one who was added.
  expect(await notifications()).toEqual([undefined, edited, sent]);

  const subscribed = 'Ines Moreau commented on a post that you’re subscribed to';
  await comment(ines, postId, '<p>Tuesday suits me</p>');
  // The commenter hears nothing of their own comment, and the author gets other words than a
  // subscriber.
  expect(await notifications()).toEqual(['Ines Moreau commented on your post', undefined, subscribed]);

  for (const one of [greta, tomas]) await one.run(UNSUBSCRIBE_FROM_POST, { postId });
  await comment(ines, postId, '<p>Or Wednesday</p>');
  // The third `undefined` recipients-wise is no exception: the only member still subscribed wrote
  // the comment.
  expect(await notifications()).toEqual([undefined, undefined, undefined]);
});

test('a task for a group notifies all of its members', async ({ organisation }) => {
  const greta = await organisation.colleague('greta');
  const members = [await organisation.colleague('ines'), await organisation.colleague('quentin')];
  const assigned = 'Greta Halloran assigned this to you';
  const subscribed = 'New post in a room that you’re subscribed to';
  // The first group holds both members. In the second round, the member outside the group still
  // gets the usual notification of a new post in the room, so the reasons differ.
  for (const [group, reasons] of [
    ['groups-1', [assigned, assigned]],
    // Only Quentin is a partner.
    ['groups-2', [subscribed, assigned]],
  ] as const) {
    const content = { title: 'Test the alarm', form: { assigned_to: group } };
    const postId = await draftIn(greta, 'Season Opening', content);
    await greta.run(PUBLISH_POST, { input: { postId } });
    expect(await Promise.all(members.map((member) => notificationOf(member, postId)))).toEqual(reasons);
  }
});

const ASSIGNED = 'Greta Halloran assigned this to you';
const MENTIONED = 'Greta Halloran mentioned you';
/**
 * Versions in the table without a policy are published as `standard`, the default in the loop of
 * the test.
 */
const silently: NotifyPolicy = 'silent';

/** The versions of a task that Greta publishes one after the other, and how Ines is notified of the last one. */
const EDITS: [what: string, versions: [form: object, policy?: NotifyPolicy][], reason?: string][] = [
  ['assigned', [[{}], [{ assigned_to: 'users-1' }]], ASSIGNED],
  ['mentioned', [[{}], [{ body: '@ines?' }]], MENTIONED],
  ['assigned silently', [[{}], [{ assigned_to: 'users-1' }, silently]]],
  ['still assigned', [[{ assigned_to: 'users-1' }], [{ body: 'Soon' }]]],
  [
    'assigned again',
    [[{ assigned_to: 'users-1' }], [{ assigned_to: '' }], [{ assigned_to: 'users-1' }]],
    ASSIGNED,
  ],
  ['still assigned and mentioned', [[{ assigned_to: 'users-1', body: '@ines' }], [{ body: '@ines!' }]]],
  ['still mentioned, after a silent start', [[{ body: '@ines' }, silently], [{ body: '@ines!' }]]],
];

// Each case has a post of its own, whose versions are published one after the other. For `assigned
// again`, the member is assigned, removed and assigned once more, and the last step notifies
// again. For `still assigned`, the second version changes only the text, so nothing is expected.
test('an edit notifies only members whom it assigns or mentions anew', async ({ organisation }) => {
  const [greta, ines] = [await organisation.colleague('greta'), await organisation.colleague('ines')];
  for (const [what, versions, reason] of EDITS) {
    const postId = await draftIn(greta, 'Season Opening', { title: what });
    let last: string | undefined;
    for (const [form, notifyPolicy = 'standard'] of versions) {
      await greta.run(PUBLISH_POST, { input: { postId, content: { form }, notifyPolicy } });
      // Read after every version, not just the last one. Otherwise an unread notification of an
      // earlier version would still be found at the end.
      last = await notificationOf(ines, postId);
    }
    // A soft expectation lets the remaining cases run after a failure, and `what` names the case
    // that failed. Rows without a reason expect `undefined`.
    expect.soft(last, what).toBe(reason);
  }
});

test('an approved post notifies those who couldn’t read it before, unless its author chose to notify nobody', async ({
  organisation,
}) => {
  const [quentin, greta, ines] = [
    await organisation.colleague('quentin'),
    await organisation.colleague('greta'),
    await organisation.colleague('ines'),
  ];
  const title = 'From outside';
  // With `standard`, the reason is expected once for each member, but at different times. With
  // `silent`, all four results are `undefined`.
  for (const [notifyPolicy, reason] of [
    ['standard', 'New post in a room that you’re subscribed to'],
    ['silent', undefined],
  ] as const) {
    const postId = await draftIn(quentin, 'Ideas & Improvements', { title });
    await quentin.run(PUBLISH_POST, { input: { postId, notifyPolicy } });
    // Before the approval, only the member who can approve the post is notified of it.
    expect([await notificationOf(greta, postId), await notificationOf(ines, postId)]).toEqual([
      reason,
      undefined,
    ]);
    // The approval is sent without a policy, so the one that the author chose when publishing has
    // to be still in effect. The approver knew the post already and isn't notified a second time.
    await greta.run(APPROVE_POST, { postId });
    expect([await notificationOf(greta, postId), await notificationOf(ines, postId)]).toEqual([
      undefined,
      reason,
    ]);
  }
});

test('an edited comment notifies only the members whom it mentions anew', async ({ organisation }) => {
  const [greta, ines, tomas] = [
    await organisation.colleague('greta'),
    await organisation.colleague('ines'),
    await organisation.colleague('tomas'),
  ];
  const postId = await newestPostIn(greta, 'All Hands');
  const commentId = await comment(greta, postId, '<p>@tomas?</p>');
  // The result isn't needed. The call marks the first mention as read, so that the last
  // expectation can only find a notification caused by the edit.
  await notificationOf(tomas, postId);
  // Keeps the old mention and adds one, so that a single edit covers both cases.
  const content = { body: '<p>@tomas or @ines?</p>' };
  await greta.run(PUBLISH_POST_COMMENT, { input: { commentId, content } });
  expect(await notificationOf(ines, postId)).toBe(MENTIONED);
  expect(await notificationOf(tomas, postId)).toBeUndefined();
});

test('a like notifies once, and is withdrawn without those of other texts', async ({ organisation }) => {
  const [greta, ines] = [await organisation.colleague('greta'), await organisation.colleague('ines')];
  const postId = await draftIn(ines, 'All Hands', { title: 'Fog' });
  await ines.run(PUBLISH_POST, { input: { postId } });
  const commentId = await comment(ines, postId, '<p>It has cleared up</p>');

  await greta.run(LIKE_COMMENT, { commentId });
  expect(await notificationOf(ines, postId)).toBe('Greta Halloran liked your comment');
  // The client repeats a like if it got no response.
  await greta.run(LIKE_COMMENT, { commentId });
  // The first like was marked as read by the previous expectation, so a repeated like would show
  // up here if it notified again.
  expect(await notificationOf(ines, postId)).toBeUndefined();

  await greta.run(LIKE_POST, { postId });
  // Both likes come from the same member and concern the same post. Withdrawing the one of the
  // comment must leave the notification about the post in place.
  await greta.run(UNLIKE_COMMENT, { commentId });
  expect(await notificationOf(ines, postId)).toBe('Greta Halloran liked your post');
  await greta.run(LIKE_POST, { postId });
  // The post's like is already known and read, so repeating it adds nothing.
  expect(await notificationOf(ines, postId)).toBeUndefined();
});

test('emails show special characters of titles', async ({ organisation }) => {
  const greta = await organisation.colleague('greta');
  // The title holds an ampersand and a word in angle brackets, which HTML would take for an entity
  // or an element if they weren't escaped.
  const postId = await draftIn(greta, 'All Hands', { title: 'R&D <live>' });
  await greta.run(PUBLISH_POST, { input: { postId } });
  const page = await (await fetch(`${organisation.organisationUrl}/development/mails`)).text();
  // Parsing undoes one level of escaping. An unescaped title would lose its bracketed word as an
  // unknown element, and one that was escaped twice would still show entities, so only a title
  // escaped exactly once matches.
  const mails = new DOMParser().parseFromString(page, 'text/html').body.textContent;
  expect(mails).toContain('R&D <live>');
});
