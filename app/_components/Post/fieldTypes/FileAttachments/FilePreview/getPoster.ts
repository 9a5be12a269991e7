import type { FileItem } from 'app/_components/Post/fieldTypes/FileAttachments/FileItem';
import { readFileProps } from './readFileProps';

/** The poster of the record, even if it is null. Only older records lack the field. */
export function getPoster({ saved }: FileItem) {
  if (saved && 'thumbnailUrl' in saved) return saved.thumbnailUrl;
  return readFileProps(saved).thumbnails?.[0];
}
