/*
 * Follows one video from a failed upload to a deleted comment. The steps build on each other: the
 * retry yields the attachment, the draft takes it up, publishing opens it to a colleague, and
 * deleting the comment closes its address again.
 */
import { setCookie } from 'app/_helpers/auth';
import { test } from 'app/testing/organisation';
import { newestPostIn } from 'app/testing/posts';
import { expect } from 'vitest';
import {
  useAttachmentDoneProcessingSubscription,
  useCreatePostCommentDraft,
  usePublishPostComment,
  useUploadFileWithProgress,
} from '.';
import { DELETE_POST_COMMENT } from './mutations/useDeletePostComment';
import { GET_ATOM } from './query/useAtom';

test('a failed upload can be retried, and the file is available to members who can read the comment', async ({
  organisation,
}) => {
  const ines = await organisation.signIn('ines');
  const phone = await organisation.colleague('ines');
  // Kept so that the session can be restored before the retry, after the first attempt has failed.
  const key = document.cookie.match(/session_key=(\w+)/)?.[1] ?? '';
  setCookie('session_key', 'expired');
  // Four bytes times 50,000 make 200,000 bytes, which is 195.3 units of 1024 and shows as "195
  // KB". The name tests that other scripts and `&` survive the upload.
  const file = new File(['film'.repeat(50_000)], 'קיץ & summer.mp4');
  const upload = await ines.use(() => useUploadFileWithProgress({ file }));
  await expect.poll(() => upload.current.error?.message).toBe('Error: attachment failed to upload.');
  expect(upload.current).toMatchObject({ loading: false, data: null });

  setCookie('session_key', key);
  await upload.current.retry();
  await expect.poll(() => upload.current).toMatchObject({ error: null, loading: false, progressValue: 100 });
  const attachment = upload.current.data;
  expect(attachment).toMatchObject({
    name: 'קיץ & summer.mp4',
    extension: 'mp4',
    size: '195 KB',
    draft: true,
  });
  expect(attachment?.typeSpecificProps).toMatchObject({ processing: true });

  const greta = await organisation.colleague('greta');
  const atomId = attachment?.id ?? 0;
  // Nothing has been published with the file yet, so a colleague is refused. The same query
  // succeeds after publishing.
  await expect(greta.run(GET_ATOM, { atomId })).rejects.toThrow('have access');

  const page = await ines.use(() => ({
    ...useCreatePostCommentDraft(),
    ...usePublishPostComment(),
    video: useAttachmentDoneProcessingSubscription({ attachmentId: atomId }).data,
  }));
  const content = { body: '', attachments: [{ id: attachment?.id, note: 'By the pier' }] };
  const comment = await page.current.createPostCommentDraft({
    postId: await newestPostIn(phone, 'Photo Wall'),
    content,
  });
  const commentId = comment?.id ?? 0;
  const { data } = await page.current.publishPostComment({ commentId });
  expect((await greta.run(GET_ATOM, { atomId })).getAtom.type).toBe('video');
  expect(data?.publishPostComment.content.attachments).toMatchObject([{ note: 'By the pier', draft: false }]);

  const address = attachment?.url ?? '';
  // Both ends of a range count, so bytes 4 to 7 are the second "film", and status 206 marks a
  // partial answer.
  const part = await fetch(address, { headers: { Range: 'bytes=4-7' } });
  expect([part.status, await part.text()]).toEqual([206, 'film']);
  expect((await fetch(address.replace(/\/1\/(\w+)\//, '/2/$1/'))).status).toBe(404);
  await expect.poll(() => page.current.video?.typeSpecificProps).toMatchObject({ processing: false });
  // Has to come after the other requests, since the same address answers 403 from here on.
  await phone.run(DELETE_POST_COMMENT, { commentId });
  expect((await fetch(address)).status).toBe(403);
});
