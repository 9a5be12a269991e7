/*
 * Looks up an attachment, checks access and reshapes its usual record, renaming some properties
 * and adding others.
 */
import { type Context, refuse } from '../../context';
import { attachmentRecord, maySee } from './attachments';
import type { Attachment } from './tables';

/** The record of an attachment that chats and old links use. */
export function getAtom({ atomId }: { atomId: number }, context: Context) {
  const attachment = context.database.one<Attachment>('SELECT * FROM attachments WHERE id = ?', atomId);
  // Both cases give the same message, so the answer doesn't reveal whether the id exists.
  if (!attachment || !maySee(context, attachment))
    return refuse('This file doesn’t exist, or you don’t have access to it.');
  return atomRecord(attachment, context);
}

export function atomRecord(attachment: Attachment, context: Context) {
  // typeSpecificProps is dropped: width and height come from the row, even for a video.
  const { size, extension, thumbnailUrl, typeSpecificProps, ...file } = attachmentRecord(attachment, context);
  return {
    ...file,
    width: attachment.width,
    height: attachment.height,
    thumbnails: thumbnailUrl ? [thumbnailUrl] : [],
    isCover: false,
    fileSize: size,
    fileExtension: extension,
    provisionedUrl: file.url,
  };
}
