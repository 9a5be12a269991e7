/*
 * Tests likes, comment settings, subscriptions and view counts through the real hooks. The
 * signed-in member renders hooks with `use`, while a colleague acts through `run` or helpers to
 * change the server's state from outside. Assertions on `current` then show whether the optimistic
 * change, the response or the rollback has reached the rendered data.
 */
import { type Colleague, test } from 'app/testing/organisation';
import { comment, postsSeenBy } from 'app/testing/posts';
import { expect } from 'vitest';
import { page } from 'vitest/browser';
import { DELETE_POST_COMMENT } from './mutations/useDeletePostComment';
import { useDisableComments } from './mutations/useDisableComments';
import { useEnableComments } from './mutations/useEnableComments';
import { useLikeComment } from './mutations/useLikeComment';
import { LIKE_POST, useLikePost } from './mutations/useLikePost';
import { useSubscribeToPost } from './mutations/useSubscribeToPost';
import { useUnlikeComment } from './mutations/useUnlikeComment';
import { useUnlikePost } from './mutations/useUnlikePost';
import { useUnsubscribeFromPost } from './mutations/useUnsubscribeFromPost';
import { useCommentLikes } from './query/useCommentLikes';
import { useCommentViewsAndUnreads } from './query/useCommentViewsAndUnreads';
import { useCommentViewsCount } from './query/useCommentViewsCount';
import { usePost } from './query/usePost';
import { usePostComments } from './query/usePostComments';
import { usePostLikes } from './query/usePostLikes';
import { usePostViewsAndUnreads } from './query/usePostViewsAndUnreads';
import { usePostViewsCount } from './query/usePostViewsCount';

/** A post that the colleague hasn't liked yet. */
async function freshPost(colleague: Colleague) {
  // Takes the first unread post, or 0 if the colleague has read them all. The callers don't check
  // for 0.
  const [post] = (await postsSeenBy(colleague)).filter(({ read }) => !read);
  return post?.id ?? 0;
}

test('a like counts at once, and the menu shows who gave it', async ({ organisation }) => {
  const greta = await organisation.colleague('greta');
  const postId = await freshPost(greta);
  const ines = await organisation.signIn('ines');
  // Later spreads replace properties of the same name, so the likers get a key of their own.
  // Spreading `usePostLikes` would overwrite the post's `data`.
  const post = await ines.use(() => ({
    ...usePost({ postId }),
    ...useLikePost({ id: postId }),
    ...useUnlikePost({ id: postId }),
    likers: usePostLikes({ id: postId }).data,
  }));
  await expect.poll(() => post.current.data?.totalLikes).toBeTypeOf('number');
  // Ines may have liked the post already. Starting from "not liked" makes `before + 1` the right
  // number after her like.
  if (post.current.data?.likedByMe) await post.current.unlikePost();
  const before = post.current.data?.totalLikes ?? 0;

  // Not awaited yet, so that the poll can see the new count while the request is still under way.
  const liking = post.current.likePost();
  await expect.poll(() => post.current.data).toMatchObject({ likedByMe: true, totalLikes: before + 1 });
  expect((await liking).data?.likePost.totalLikes).toBe(before + 1);
  await greta.run(LIKE_POST, { postId });

  const likes = await ines.use(() => usePostLikes({ id: postId }));
  await expect
    .poll(() => likes.current.data.map(({ displayName }) => displayName))
    .toContain('Greta Halloran');
  // Greta's like came in between, so the total doesn't return to `before`. With 4 likes at first,
  // Ines makes it 5 and Greta 6, and taking back Ines's like leaves 5, which is `before + 1`. A
  // hook that merely restored the old number would fail here.
  await post.current.unlikePost();
  expect(post.current.data).toMatchObject({ likedByMe: false, totalLikes: before + 1 });
});

test('a rejected like is rolled back with a toast', async ({ organisation }) => {
  const greta = await organisation.colleague('greta');
  const postId = await freshPost(greta);
  const id = await comment(greta, postId, '<p>Never mind</p>');
  const ines = await organisation.signIn('ines');
  const thread = await ines.use(() => ({
    ...usePostComments({ postId }),
    ...useLikeComment({ id }),
    ...useUnlikeComment({ id }),
  }));
  // Looks the comment up again on each call, because the list in `current` is replaced when the
  // cache changes.
  const mine = () => thread.current.data.find((entry) => entry.id === id);
  // The comment is new, so the exact numbers 0 and 1 can be expected here, and Ines as the only
  // liker.
  await expect.poll(() => mine()?.totalLikes).toBe(0);
  await thread.current.likeComment();
  expect(mine()).toMatchObject({ likedByMe: true, totalLikes: 1 });
  const likers = await ines.use(() => useCommentLikes({ id }));
  await expect.poll(() => likers.current.data.map(({ displayName }) => displayName)).toEqual(['Ines Moreau']);
  // Brings the comment back to 0 likes, the state that the rollback below has to restore.
  await thread.current.unlikeComment();

  // Deleted by Greta's client, so the like that follows is rejected by the server while Ines's
  // thread still shows the comment.
  await greta.run(DELETE_POST_COMMENT, { commentId: id });
  // The rejected like resolves without data instead of throwing, so callers have to look at the
  // result to notice the failure.
  expect((await thread.current.likeComment()).data).toBeUndefined();
  expect(mine()).toMatchObject({ likedByMe: false, totalLikes: 0 });
  await expect.element(page.getByRole('alert')).toHaveTextContent('Your changes have been reverted.');
});

test('members who may edit a post can turn its comments off and on, and everybody can subscribe to it', async ({
  organisation,
}) => {
  const postId = await freshPost(await organisation.colleague('ines'));
  const greta = await organisation.signIn('greta');
  const post = await greta.use(() => ({
    ...usePost({ postId }),
    ...useDisableComments({ postId }),
    ...useEnableComments({ postId }),
    ...useSubscribeToPost({ postId }),
    ...useUnsubscribeFromPost({ postId }),
  }));
  // The mutation is sent even before the post has loaded.
  expect((await post.current.disableComments()).data?.disableComments.prohibitComments).toBe(true);
  const ines = await organisation.colleague('ines');
  // A colleague's attempt shows that the server itself refuses comments, not just that Greta's
  // cache says so.
  await expect(comment(ines, postId, '<p>Wait</p>')).rejects.toThrow('Comments are closed');
  await post.current.enableComments();
  await expect.poll(() => post.current.data?.prohibitComments).toBe(false);

  await post.current.subscribeToPost();
  // No poll is needed, since the awaited mutation has updated the rendered post by the time it
  // resolves.
  expect(post.current.data?.subscribed).toBe(true);
  await post.current.unsubscribeFromPost();
  expect(post.current.data?.subscribed).toBe(false);
});

test('view counts show who has seen a post and each of its comments', async ({ organisation }) => {
  const greta = await organisation.colleague('greta');
  const postId = await freshPost(greta);
  const ines = await organisation.signIn('ines');
  const thread = await ines.use(() => usePostComments({ postId }));
  await expect.poll(() => thread.current.loading).toBe(false);
  const post = await ines.use(() => usePostViewsAndUnreads({ id: postId }));
  await expect
    .poll(() => post.current.data.views.map(({ user }) => user.displayName))
    .toContain('Ines Moreau');
  await expect
    .poll(() => post.current.data.unreads.map(({ displayName }) => displayName))
    .toContain('Greta Halloran');
  // `usePostViewsAndUnreads` leaves `totalViews` undefined for 0 or unknown, so this waits for a
  // real count to compare with.
  await expect.poll(() => post.current.data.totalViews).toBeDefined();
  const total = await ines.use(() => usePostViewsCount({ postId }, 'network-only'));
  await expect.poll(() => total.current.data).toBe(post.current.data.totalViews);

  const id = await comment(greta, postId, '<p>New here</p>');
  // Whole seconds, the unit of the view timestamps it is compared with. The hook counts views
  // strictly later than this, so one from the same second is left out.
  const created = Math.floor(Date.now() / 1000);
  const countSince = (createdTimestamp: number) =>
    ines.use(() => useCommentViewsCount({ commentId: id, postId, createdTimestamp }));
  // Both hooks have to mount before the comment's menu does, as a cached count of the comment
  // itself would take precedence over the timestamps. With 0 as the creation time, every view of
  // the post counts, so the result equals the post's total.
  const [sinceNow, sinceEver] = [await countSince(created), await countSince(0)];
  await expect.poll(() => sinceEver.current.data).toBe(post.current.data.totalViews);
  // Checked after the poll above, because the hook also returns 0 while the timestamps are
  // loading.
  expect(sinceNow.current.data).toBe(0);
  const seen = await ines.use(() => useCommentViewsAndUnreads({ id }));
  // Ines has opened the post but not since this comment was written, so she is among its unreads.
  await expect
    .poll(() => seen.current.data.unreads.map(({ displayName }) => displayName))
    .toContain('Ines Moreau');
});
