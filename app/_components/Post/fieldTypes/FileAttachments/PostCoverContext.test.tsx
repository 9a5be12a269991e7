/*
 * Checks that the cover is recognized by the id of its attachment rather than by its URL, using
 * the real provider around the hook and a post that has only saved content.
 */
import type { SavedPost } from 'app/_components/Post/PostContext/types';
import { NO_POST, PostContext } from 'app/_components/Post/PostContext/usePostContextState';
import { expect, test } from 'vitest';
import { renderHook } from 'vitest-browser-react';
import type { Attachment, FileItem } from './FileItem';
import { PostCoverContextProvider, usePostCoverContext } from './PostCoverContext';

test('an edited file stays the cover when a newer record has other URLs', async () => {
  // Same id, but another URL for each response, as when a record is loaded again.
  const file = (response: number) => ({ id: 7, url: `/pier.png?response=${response}` }) as Attachment;
  const content = { coverUrl: file(2).url, attachments: [file(2)] } as SavedPost['content'];
  const { result } = await renderHook(() => usePostCoverContext(), {
    wrapper: ({ children }) => (
      <PostContext value={{ ...NO_POST, saved: { id: 1, content } }}>
        <PostCoverContextProvider>{children}</PostCoverContextProvider>
      </PostContext>
    ),
  });
  // The item still has the URL of response 1, while the cover has that of response 2. Only the id
  // 7 links them.
  const edited: FileItem = { id: 7, saved: file(1) };
  expect(result.current?.isCover(edited)).toBe(true);
});
