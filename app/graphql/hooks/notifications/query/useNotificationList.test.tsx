/*
 * Follows a notification from a colleague's comment to the list of the mentioned member, and
 * checks who may notify a whole room. The first test combines the list with the two subscription
 * flags: a flag only says that something has changed, so the test waits for it and then calls
 * `refresh` before it looks at the list. The second test has no mounted hooks and runs the list
 * query directly.
 */
import {
  useNotificationListHasBeenRead,
  useNotificationListHasNewPost,
} from 'app/graphql/hooks/notifications/subscriptions';
import { useMarkAllRead } from 'app/graphql/hooks/posts/mutations/useMarkAllRead';
import { GET_POST_COMMENTS } from 'app/graphql/hooks/posts/query/getPostComments';
import { type Colleague, test } from 'app/testing/organisation';
import { comment, newestPostIn, postsSeenBy } from 'app/testing/posts';
import { expect } from 'vitest';
import { GET_NOTIFICATION_LIST, NotificationListType, useNotificationList } from './useNotificationList';

test('a mention appears in the notifications at once, and as read after the post was opened', async ({
  organisation,
}) => {
  const ines = await organisation.signIn('ines');
  // The three hooks return different keys, so their results can be spread into one object and are
  // read from the same render.
  const feed = await ines.use(() => ({
    ...useNotificationList({ type: NotificationListType.priority, showUnread: false }),
    ...useNotificationListHasNewPost(),
    ...useNotificationListHasBeenRead(),
  }));
  await expect.poll(() => feed.current.loading).toBe(false);

  const greta = await organisation.colleague('greta');
  // Somebody else's post, so that the member is notified as mentioned and not as the author.
  const post = (await postsSeenBy(greta)).find(({ user }) => user.displayName !== 'Ines Moreau');
  const postId = post?.id ?? 0;
  await comment(greta, postId, '<p>Can you take this, @ines?</p>');

  await expect.poll(() => feed.current.notificationListHasNewPost).toBe(true);
  await feed.current.refresh();
  await expect
    .poll(() => feed.current.notificationList?.[0])
    .toMatchObject({ id: postId, type: 'mentioned', read: false, user: { displayName: 'Greta Halloran' } });
  expect(feed.current.hasUnread).toBe(true);

  // A second session of the same member. Opening the post there has to reach the first session
  // through the subscription.
  const phone = await organisation.colleague('ines');
  await phone.run(GET_POST_COMMENTS, { postId });
  await expect.poll(() => feed.current.notificationListHasBeenRead).toBe(true);
  await feed.current.refresh();
  await expect.poll(() => feed.current.notificationList?.[0]).toMatchObject({ id: postId, read: true });

  // Adds an unread notification again, as otherwise `hasUnread` could be false before everything
  // is marked as read.
  await comment(greta, postId, '<p>@ines?</p>');
  const button = await ines.use(() => useMarkAllRead({ type: 'notifications', roomId: '' }));
  await button.current.markAllRead();
  await feed.current.refresh();
  await expect.poll(() => feed.current.hasUnread).toBe(false);
});

test('only administrators of a room can notify all of its members', async ({ organisation }) => {
  const ines = await organisation.colleague('ines');
  const tomas = await organisation.colleague('tomas');
  const postId = await newestPostIn(tomas, 'South Pier');
  const callAll = async (colleague: Colleague) => {
    await comment(colleague, postId, '<p>Fresh buns!</p>', 'allMembers');
    const { getNotificationList } = await ines.run(GET_NOTIFICATION_LIST, { input: { type: 'priority' } });
    return getNotificationList.notificationList.some(({ id, type }) => id === postId && type === 'targeted');
  };
  // The call without effect has to come first. Both use the same post, so a `targeted`
  // notification from the other call could be found here too.
  expect(await callAll(await organisation.colleague('adaeze'))).toBe(false);
  expect(await callAll(tomas)).toBe(true);
});
