import type { Attachment } from '../FileItem';

/** What the server tells of a file beyond its record, as far as it has worked it out. */
export interface FileProps {
  /** Pictures of a video to choose its poster from. */
  thumbnails?: string[];
  /** A video is still being converted. */
  processing?: boolean;
  width?: number | string;
  height?: number | string;
  /** The file as a PDF document. */
  pdfPreviewUrl?: string;
  hlsUrl?: string;
  hlsFiles?: string[];
}

export const readFileProps = (saved?: Pick<Attachment, 'typeSpecificProps'>) =>
  (saved?.typeSpecificProps ?? {}) as FileProps;
