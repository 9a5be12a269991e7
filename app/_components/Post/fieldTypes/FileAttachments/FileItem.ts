import type { UploadableFile } from 'app/_helpers/uploadFile';
import type { UploadedAttachment } from 'app/graphql/hooks/posts/mutations/useUploadFileWithProgress';

export type Attachment = UploadedAttachment;

/** A file in an editor's list, from the moment it is chosen. */
export interface FileItem {
  /** Made up while the file is on its way, then the id of its attachment. */
  id: string | number;
  /** Only on its way. */
  file?: UploadableFile;
  /** As the server has it. */
  saved?: Attachment;
  note?: string | null;
  thumbnailUrl?: string | null;
  required?: boolean;
  /** Stands inside a text. */
  inline?: boolean;
  /** Removed, and still there to be brought back. */
  deleted?: boolean;
  processing?: boolean;
  /** The form's field that it was chosen for; the post's general list has none. */
  fieldName?: string;
}

/** What stands in a list that the server sent; a field without files may hold a text. */
export function translateFileIntoFileItem(files: unknown): FileItem[] {
  if (!Array.isArray(files)) return [];
  return (files as Attachment[]).map((saved) => ({ saved, id: saved.id }));
}

/** Gives the item what an editor can change, as the server has it. */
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

/** Whether the address of a post's cover is this file's. A picture may have no smaller preview beside it. */
export function isCoverFile(
  { thumbnailUrl, url }: Pick<Attachment, 'thumbnailUrl' | 'url'>,
  coverUrl?: string | null,
) {
  return Boolean(coverUrl) && (thumbnailUrl || url) === coverUrl;
}
