/*
 * Shows the saved text of a comment and, if there are any, its file attachments. Because it reads
 * the saved content and not an edit in progress, the edit form can also use it to show the other
 * version in a conflict.
 */
import {
  FileAttachmentsViewMode,
  translateFileIntoFileItem,
} from 'app/_components/Post/fieldTypes/FileAttachments';
import { StoredText } from 'app/_components/Post/fieldTypes/StoredText';
import { useMemo } from 'react';
import { useOwnComment } from './CommentContext';

export function CommentContentViewMode() {
  const { body, attachments } = useOwnComment().saved.content;
  const fileItems = useMemo(() => translateFileIntoFileItem(attachments), [attachments]);
  return (
    <div>
      <StoredText text={body} inlineAttachments={attachments ?? undefined} />
      {fileItems.length > 0 && (
        <FileAttachmentsViewMode fileItems={fileItems} showTopSummary showViewReport />
      )}
    </div>
  );
}
