/*
 * Follows one thread through the hooks of Ines while Tomas comments from outside her page. His
 * comments reach her through the live subscription, hers through the mutations, and neither may
 * appear twice. The steps share one thread, so the expected totals depend on their order.
 */
import { test } from 'app/testing/organisation';
import { comment, newestPostIn } from 'app/testing/posts';
import { expect } from 'vitest';
import {
  useCreatePostCommentDraft,
  useDeletePostComment,
  usePost,
  usePostCommentPublishedSubscription,
  usePostComments,
  usePublishPostComment,
  useSavePostCommentDraft,
} from '.';
import { DELETE_POST_COMMENT } from './mutations/useDeletePostComment';

test('a thread contains each comment once, in its place', async ({ organisation }) => {
  const tomas = await organisation.colleague('tomas');
  const postId = await newestPostIn(tomas, 'South Pier');
  const first = await comment(tomas, postId, 'First');
  const ines = await organisation.signIn('ines');
  const page = await ines.use(() => ({
    total: usePost({ postId }).data?.totalComments,
    thread: usePostComments({ postId }),
    live: usePostCommentPublishedSubscription({ postId }),
    ...useCreatePostCommentDraft(),
    ...useSavePostCommentDraft(),
    ...usePublishPostComment(),
    ...useDeletePostComment(),
  }));
  // Turns the thread into one array per top-level comment: its own text, then its replies.
  const bodies = () =>
    page.current.thread.data.map(({ content, comments = [] }) => [
      content.body,
      ...comments.map((answer) => answer.content.body),
    ]);
  // Looks only at the end of the thread, so earlier comments in the post don't matter.
  await expect.poll(() => bodies().at(-1)).toEqual(['First']);
  // The total has to be loaded before it is remembered, or the fallback of 0 would become the
  // baseline.
  await expect.poll(() => page.current.total).toBeGreaterThan(0);
  const before = page.current.total ?? 0;

  const draft = await page.current.createPostCommentDraft({ postId, content: { body: 'Secnd' } });
  const commentId = draft?.id ?? 0;
  await page.current.savePostCommentDraft({ commentId, parentId: first });
  // A draft doesn't count as a comment until it is published.
  expect(page.current.total).toBe(before);
  // Both comments are sent at once, so the live event may arrive before or after the mutation's
  // response. The total must rise by exactly 2 either way.
  await Promise.all([
    page.current.publishPostComment({ commentId, content: { body: 'Second' }, notifyPolicy: 'standard' }),
    comment(tomas, postId, 'Third'),
  ]);
  await expect.poll(() => bodies().slice(-2)).toEqual([['First', 'Second'], ['Third']]);
  await expect.poll(() => page.current.total).toBe(before + 2);
  // A delayed autosave must not put the old text back into a published comment.
  const late = page.current.savePostCommentDraft({ commentId, content: { body: 'Secnd' } });
  await expect(late).rejects.toThrow('already');
  // A comment that replies to itself would hide its replies.
  const answer = await page.current.createPostCommentDraft({ postId, content: { body: 'Me' } });
  const self = answer?.id ?? 0;
  await expect(page.current.savePostCommentDraft({ commentId: self, parentId: self })).rejects.toThrow(
    'no longer exists',
  );
  await page.current.deletePostComment({ commentId: self });

  await expect(page.current.deletePostComment({ commentId: first })).rejects.toThrow('own');
  await tomas.run(DELETE_POST_COMMENT, { commentId: first });
  // The reply outlives its deleted parent and moves to the top level. Sorting leaves the order of
  // the two open.
  await expect.poll(() => bodies().slice(-2).sort()).toEqual([['Second'], ['Third']]);
  await page.current.deletePostComment({ commentId });
  await expect.poll(() => bodies().at(-1)).toEqual(['Third']);
  // The baseline included "First": two comments were added and two deleted, so the total is back
  // where it began.
  await expect.poll(() => page.current.total).toBe(before);

  const slow = await page.current.createPostCommentDraft({ postId, content: { body: 'Slow' } });
  await page.current.savePostCommentDraft({ commentId: slow?.id ?? 0 });
  await comment(tomas, postId, 'Quick');
  await expect.poll(() => bodies().at(-1)).toEqual(['Quick']);
  // Puts a clear second between the two publications. "Slow" was drafted first but published last,
  // and has to come last.
  await new Promise((resolve) => setTimeout(resolve, 1000));
  await page.current.publishPostComment({ commentId: slow?.id ?? 0 });
  expect(bodies().slice(-2)).toEqual([['Quick'], ['Slow']]);
});
