import {
  useNotificationListHasBeenRead,
  useNotificationListHasNewPost,
} from 'app/graphql/hooks/notifications/subscriptions';
import { CREATE_POST_COMMENT_DRAFT } from 'app/graphql/hooks/posts/mutations/useCreatePostCommentDraft';
import { PUBLISH_POST_COMMENT } from 'app/graphql/hooks/posts/mutations/usePublishPostComment';
import { GET_POST_COMMENTS } from 'app/graphql/hooks/posts/query/getPostComments';
import { GET_POST_LIST, PostListType, postListInput } from 'app/graphql/hooks/posts/query/usePostList';
import { test } from 'app/testing/organisation';
import { expect } from 'vitest';
import { NotificationListType, useNotificationList } from './useNotificationList';

test('a mention stands in the feed at once, and as read once the post was opened', async ({
  organisation,
}) => {
  const ines = await organisation.signIn('ines');
  const feed = await ines.use(() => ({
    ...useNotificationList({ type: NotificationListType.priority, showUnread: false }),
    ...useNotificationListHasNewPost(),
    ...useNotificationListHasBeenRead(),
  }));
  await expect.poll(() => feed.current.loading).toBe(false);

  const greta = await organisation.colleague('greta');
  const { getPostList } = await greta.run(GET_POST_LIST, {
    input: postListInput({ type: PostListType.home }),
  });
  const post = getPostList.postList.find(({ user }) => user.displayName !== 'Ines Moreau');
  const postId = post?.id ?? 0;
  const content = { body: '<p>Can you take this, @ines?</p>' };
  const { createPostCommentDraft } = await greta.run(CREATE_POST_COMMENT_DRAFT, {
    input: { postId, content },
  });
  await greta.run(PUBLISH_POST_COMMENT, { input: { commentId: createPostCommentDraft.id, content } });

  await expect.poll(() => feed.current.notificationListHasNewPost).toBe(true);
  await feed.current.refresh();
  await expect
    .poll(() => feed.current.notificationList?.[0])
    .toMatchObject({ id: postId, type: 'mentioned', read: false, user: { displayName: 'Greta Halloran' } });
  expect(feed.current.hasUnread).toBe(true);

  const phone = await organisation.colleague('ines');
  await phone.run(GET_POST_COMMENTS, { postId });
  await expect.poll(() => feed.current.notificationListHasBeenRead).toBe(true);
  await feed.current.refresh();
  await expect.poll(() => feed.current.notificationList?.[0]).toMatchObject({ id: postId, read: true });
});
