import type { FileItem } from '../FileItem';
import { readFileProps } from './readFileProps';

/** A record that has the field says whether there is a poster; only an older one leaves the choice. */
export function getPoster({ saved }: FileItem) {
  if (saved && 'thumbnailUrl' in saved) return saved.thumbnailUrl;
  return readFileProps(saved).thumbnails?.[0];
}
