/*
 * Maps a MIME type to a Font Awesome icon, and derives from that icon whether the file can be
 * previewed as an image or a video. The icon table is thus the single source for both answers:
 * changing an entry's icon can also change how its files are previewed.
 */
import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import { faFile } from '@fortawesome/free-solid-svg-icons/faFile';
import { faFileAudio } from '@fortawesome/free-solid-svg-icons/faFileAudio';
import { faFileCode } from '@fortawesome/free-solid-svg-icons/faFileCode';
import { faFileCsv } from '@fortawesome/free-solid-svg-icons/faFileCsv';
import { faFileExcel } from '@fortawesome/free-solid-svg-icons/faFileExcel';
import { faFileImage } from '@fortawesome/free-solid-svg-icons/faFileImage';
import { faFilePdf } from '@fortawesome/free-solid-svg-icons/faFilePdf';
import { faFilePowerpoint } from '@fortawesome/free-solid-svg-icons/faFilePowerpoint';
import { faFileVideo } from '@fortawesome/free-solid-svg-icons/faFileVideo';
import { faFileWord } from '@fortawesome/free-solid-svg-icons/faFileWord';
import { faFileZipper } from '@fortawesome/free-solid-svg-icons/faFileZipper';

/**
 * Shared start of three keys below. With ".spreadsheetml.sheet" appended it gives the type of xlsx
 * files.
 */
const OFFICE = 'application/vnd.openxmlformats-officedocument';

/**
 * Keys are matched exactly, so a type with parameters such as "text/csv; charset=utf-8" finds no
 * entry.
 */
const mimeToIconMap: Record<string, IconDefinition> = {
  'image/gif': faFileImage,
  'image/jpeg': faFileImage,
  'image/png': faFileImage,
  'application/pdf': faFilePdf,
  'application/msword': faFileWord,
  [`${OFFICE}.wordprocessingml.document`]: faFileWord,
  'application/mspowerpoint': faFilePowerpoint,
  'application/vnd.ms-powerpoint': faFilePowerpoint,
  [`${OFFICE}.presentationml.presentation`]: faFilePowerpoint,
  'application/msexcel': faFileExcel,
  'application/vnd.ms-excel': faFileExcel,
  [`${OFFICE}.spreadsheetml.sheet`]: faFileExcel,
  'text/csv': faFileCsv,
  'audio/aac': faFileAudio,
  'audio/wav': faFileAudio,
  'audio/mpeg': faFileAudio,
  'audio/mp4': faFileAudio,
  'audio/ogg': faFileAudio,
  'video/x-msvideo': faFileVideo,
  'video/mpeg': faFileVideo,
  'video/mp4': faFileVideo,
  'video/ogg': faFileVideo,
  'video/quicktime': faFileVideo,
  'video/webm': faFileVideo,
  'video/x-m4v': faFileVideo,
  'application/gzip': faFileZipper,
  'application/zip': faFileZipper,
  'text/css': faFileCode,
  'text/html': faFileCode,
  'text/javascript': faFileCode,
  'application/javascript': faFileCode,
};

/**
 * Files of kind "none" have just an icon.
 */
type PreviewKind = 'image' | 'video' | 'none';

/** The icon of a file type, and how it can be previewed. */
export function getFileLook(mimeType: string): { icon: IconDefinition; kind: PreviewKind } {
  // The icon is compared by identity below, so image and video entries must use these very icon
  // objects. For example, "video/webm" gives faFileVideo and kind "video", while "text/plain" has
  // no entry and gives faFile and "none".
  const icon = mimeToIconMap[mimeType] ?? faFile;
  if (icon === faFileImage) return { icon, kind: 'image' };
  return { icon, kind: icon === faFileVideo ? 'video' : 'none' };
}
