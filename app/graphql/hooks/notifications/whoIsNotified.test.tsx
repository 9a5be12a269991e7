import { CREATE_PRIVATE_POST_DRAFT } from 'app/graphql/hooks/posts/mutations/useCreatePrivatePostDraft';
import { MARK_ALL_READ } from 'app/graphql/hooks/posts/mutations/useMarkAllRead';
import { PUBLISH_PRIVATE_POST } from 'app/graphql/hooks/posts/mutations/usePublishPrivatePost';
import { UNSUBSCRIBE_FROM_POST } from 'app/graphql/hooks/posts/mutations/useUnsubscribeFromPost';
import { type Colleague, test } from 'app/testing/organisation';
import { comment } from 'app/testing/posts';
import { expect } from 'vitest';
import { GET_NOTIFICATION_LIST } from './query/useNotificationList';

/** What the member's newest unread notification about the post says. Then marks all notifications as read. */
async function notificationOf({ run }: Colleague, postId: number) {
  const input = { type: 'priority', filters: { showUnread: true } };
  const { getNotificationList } = await run(GET_NOTIFICATION_LIST, { input });
  await run(MARK_ALL_READ, { input: { type: 'notifications' } });
  return getNotificationList.notificationList.find(({ id }) => id === postId)?.reason;
}

test('everybody in a private conversation is notified of comments until they unsubscribe', async ({
  organisation,
}) => {
  const [greta, ines, tomas] = [
    await organisation.colleague('greta'),
    await organisation.colleague('ines'),
    await organisation.colleague('tomas'),
  ];
  const input = { content: { title: 'Your trial shift' }, recipientUserIds: [1, 2] };
  const { createPrivatePostDraft: post } = await greta.run(CREATE_PRIVATE_POST_DRAFT, { input });
  const postId = post.id;
  await greta.run(PUBLISH_PRIVATE_POST, { input: { postId } });
  const notifications = () => Promise.all([greta, ines, tomas].map((one) => notificationOf(one, postId)));
  expect(await notifications()).toEqual([
    undefined,
    'Greta Halloran sent you a message',
    'Greta Halloran sent you a message',
  ]);

  const subscribed = 'Ines Moreau commented on a post that you’re subscribed to';
  await comment(ines, postId, '<p>Tuesday suits me</p>');
  expect(await notifications()).toEqual(['Ines Moreau commented on your post', undefined, subscribed]);

  for (const one of [greta, tomas]) await one.run(UNSUBSCRIBE_FROM_POST, { postId });
  await comment(ines, postId, '<p>Or Wednesday</p>');
  expect(await notifications()).toEqual([undefined, undefined, undefined]);
});
