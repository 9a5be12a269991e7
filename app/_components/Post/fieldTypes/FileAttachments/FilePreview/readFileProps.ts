import type { Attachment } from 'app/_components/Post/fieldTypes/FileAttachments/FileItem';

/** Additional details of a file, which the server may still be working out. */
export interface FileProps {
  /** Images of a video that can be its poster. */
  thumbnails?: string[];
  /** Whether a video is still being converted. */
  processing?: boolean;
  width?: number | string;
  height?: number | string;
  /** The file converted to PDF. */
  pdfPreviewUrl?: string;
  hlsUrl?: string;
  hlsFiles?: string[];
}

export const readFileProps = (saved?: Pick<Attachment, 'typeSpecificProps'>) =>
  (saved?.typeSpecificProps ?? {}) as FileProps;
