import {
  type FileItem,
  savedAttachmentToFileItem,
  translateFileIntoFileItem,
} from 'app/_components/Post/fieldTypes/FileAttachments/FileItem';
import type { PostComment } from 'app/graphql/hooks/posts/query/getPostComments';
import { isEqual } from 'es-toolkit';

/** The content of a comment that is being written. */
export interface CommentContent {
  body: string;
  attachments: readonly FileItem[];
}

export const NO_CONTENT: CommentContent = { body: '', attachments: [] };

export const hasContent = ({ body, attachments }: CommentContent) => body !== '' || attachments.length > 0;

/** Converts the content of a server record, or content that was stored on the device. */
export function readContent(content: { body: string; attachments?: unknown }): CommentContent {
  const attachments = Array.isArray(content.attachments) ? content.attachments : [];
  const isKept = attachments.some((file) => 'saved' in file);
  return {
    body: content.body,
    attachments: isKept
      ? (attachments as FileItem[])
      : translateFileIntoFileItem(attachments).map(savedAttachmentToFileItem),
  };
}

/** Whether the text, the files, their captions or their order differ. */
export function hasCommentContentChanged(saved: PostComment['content'], content: CommentContent) {
  const filesOf = ({ attachments }: CommentContent) => attachments.map(({ id, note }) => [id, note || '']);
  const before = readContent(saved);
  return content.body !== before.body || !isEqual(filesOf(content), filesOf(before));
}
