import type { UploadableFile } from 'app/_helpers/uploadFile';
import type { UploadedAttachment } from 'app/graphql/hooks/posts/mutations/useUploadFileWithProgress';

export type Attachment = UploadedAttachment;

/** A file in an editor, from the moment it is selected. */
export interface FileItem {
  /** A temporary id during the upload, then the id of the attachment. */
  id: string | number;
  /** Only set during the upload. */
  file?: UploadableFile;
  /** The attachment as the server has it. */
  saved?: Attachment;
  note?: string | null;
  thumbnailUrl?: string | null;
  required?: boolean;
  /** Part of a text. */
  inline?: boolean;
  /** Removed, but can still be restored. */
  deleted?: boolean;
  processing?: boolean;
  /** The form field that the file was selected for. Undefined for the post's general list. */
  fieldName?: string;
}

/** Converts a field's value. Without files, it may be text. */
export function translateFileIntoFileItem(files: unknown): FileItem[] {
  if (!Array.isArray(files)) return [];
  return (files as Attachment[]).map((saved) => ({ saved, id: saved.id }));
}

/** Copies the editable properties of the saved attachment to the item. */
export function savedAttachmentToFileItem(item: FileItem): FileItem {
  const { saved } = item;
  return {
    ...item,
    id: item.id || saved?.id || '',
    note: saved?.note,
    thumbnailUrl: saved?.thumbnailUrl,
    required: saved?.required,
    inline: saved?.inline,
  };
}

type Identified = Pick<FileItem, 'id'>;

/** Returns a function that tells whether the list contains a file. */
export const has = (list: readonly Identified[]) => {
  const ids = new Set(list.map(({ id }) => id));
  return ({ id }: Identified) => ids.has(id);
};

/** Whether the post's cover is this file. An image may have no separate preview. */
export function isCoverFile(
  { thumbnailUrl, url }: Pick<Attachment, 'thumbnailUrl' | 'url'>,
  coverUrl?: string | null,
) {
  return Boolean(coverUrl) && (thumbnailUrl || url) === coverUrl;
}
