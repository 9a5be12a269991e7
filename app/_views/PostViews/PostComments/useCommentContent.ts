/*
 * Keeps a comment's text and files as one object. Text and file changes both pass through one
 * function, which merges them into the content, stores the result and then reports it.
 * `replaceContent` skips that report, so a caller that swaps in content has to store it itself.
 */
import { takeListChange } from 'app/_components/Post/fieldTypes/FileAttachments/takeListChange';
import type { OnFilesChange } from 'app/_components/Post/fieldTypes/FileAttachments/useFileList';
import { useHandleOnChange } from 'app/_components/Post/fieldTypes/PostTextarea';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useNewestState } from 'app/_helpers/hooks/useNewestState';
import { isEqual } from 'es-toolkit';
import { useCallback } from 'react';
import type { CommentContent } from './commentContent';

/** The content of a comment that is being written. `onChange` is called with each change of the text or the files. */
export function useCommentContent(
  initial: () => CommentContent,
  onChange: (content: CommentContent) => void,
) {
  const { state: content, change: replaceContent, read: readContent } = useNewestState(initial);
  const latest = useLatest(onChange);

  const edit = useCallback(
    (getChanges: (previous: CommentContent) => Partial<CommentContent>) => {
      const before = readContent();
      const after = { ...before, ...getChanges(before) };
      // Compares deeply, so a change that leaves the text and files equal neither updates the
      // state nor calls `onChange`.
      if (isEqual(before, after)) return;
      replaceContent(() => after);
      latest.current(after);
    },
    [readContent, replaceContent, latest],
  );

  const { handleOnChange: changeText } = useHandleOnChange({
    stateUpdateDispatch: useCallback(
      (change) => edit(({ attachments }) => ({ attachments: change(attachments) })),
      [edit],
    ),
    onChange: useCallback((body) => edit(() => ({ body })), [edit]),
  });
  // Passes on the list's own before and after together with the current attachments, instead of
  // overwriting these with `after`.
  const changeFiles: OnFilesChange = useCallback(
    (after, before) =>
      edit(({ attachments }) => ({ attachments: takeListChange(attachments, { before, after }) })),
    [edit],
  );
  return { content, readContent, replaceContent, changeText, changeFiles };
}

/**
 * Leaves out `replaceContent`, so editors typed with this can't change content unreported.
 */
export type WrittenComment = Pick<
  ReturnType<typeof useCommentContent>,
  'content' | 'changeText' | 'changeFiles'
>;
