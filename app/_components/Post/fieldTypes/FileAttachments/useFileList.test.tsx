/*
 * Plays the parent of the hook: `onChange` merely stores the reported list in `edited`, so an edit
 * comes back as `editedItems` at the next rerender. The steps build on each other, and `shown`
 * prints removed files in brackets.
 */
import { PostContextMode } from 'app/_components/Post/PostContext/types';
import { expect, test } from 'vitest';
import { renderHook } from 'vitest-browser-react';
import { type FileItem, savedAttachmentToFileItem } from './FileItem';
import { InFlightAttachmentsContextProvider } from './InFlightAttachmentsContext';
import { useFileList } from './useFileList';

test('a file list follows the edits, and a removed file can be restored until its removal is saved', async () => {
  const toItems = (ids: number[]) =>
    ids.map((id) => savedAttachmentToFileItem({ id, saved: { id } } as FileItem));
  let edited: FileItem[] | undefined;
  const { result, rerender, act } = await renderHook(
    ({ saved = [] }: { saved?: FileItem[] } = {}) =>
      useFileList({
        fileItems: saved,
        editedItems: edited,
        onChange: (items) => {
          edited = items;
        },
      }),
    {
      initialProps: { saved: toItems([1, 2, 3]) },
      wrapper: ({ children }) => (
        <InFlightAttachmentsContextProvider mode={PostContextMode.add}>
          {children}
        </InFlightAttachmentsContextProvider>
      ),
    },
  );
  const shown = () => result.current.items.map(({ id, deleted }) => (deleted ? `(${id})` : id)).join(' ');
  await act(() => result.current.actions.onRemove(2));
  await rerender({ saved: toItems([1, 2, 3]) });
  expect(shown()).toBe('1 (2) 3');

  // The new list lacks 2 altogether, but the hook still holds it as removed and puts it after 1,
  // the file that it followed.
  edited = [...toItems([3, 1]), ...toItems([4])];
  await rerender({ saved: toItems([1, 2, 3, 4]) });
  expect(shown()).toBe('3 1 (2) 4');
  await act(() => result.current.restore(2));
  expect(edited?.map(({ id }) => id)).toEqual([3, 1, 2, 4]);

  // The saved list that follows no longer contains 1, so the removed file is dropped instead of
  // being shown in brackets.
  await act(() => result.current.actions.onRemove(1));
  await rerender({ saved: toItems([3, 2, 4]) });
  expect(shown()).toBe('3 2 4');
});
