/*
 * Finds the MIME type of a file item. A saved file is looked up in a table by its extension, while
 * a file still on the device reports its own type. Both paths end in an empty string when nothing
 * is known.
 */
import type { FileItem } from 'app/_components/Post/fieldTypes/FileAttachments/FileItem';
import { bareRecord } from 'app/_helpers/bareRecord';

/**
 * Keys must be lower case, since the lookup lowercases the extension first.
 */
const TYPES = bareRecord({
  gif: 'image/gif',
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  png: 'image/png',
  webp: 'image/webp',
  avif: 'image/avif',
  svg: 'image/svg+xml',
  bmp: 'image/bmp',
  heic: 'image/heic',
  tif: 'image/tiff',
  tiff: 'image/tiff',
  pdf: 'application/pdf',
  doc: 'application/msword',
  docx: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  ppt: 'application/mspowerpoint',
  pptx: 'application/vnd.openxmlformats-officedocument.presentationml.presentation',
  xls: 'application/msexcel',
  xlsx: 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  csv: 'text/csv',
  aac: 'audio/aac',
  wav: 'audio/wav',
  mp3: 'audio/mpeg',
  m4a: 'audio/mp4',
  ogg: 'audio/ogg',
  oga: 'audio/ogg',
  avi: 'video/x-msvideo',
  mpeg: 'video/mpeg',
  mpg: 'video/mpeg',
  mp4: 'video/mp4',
  ogv: 'video/ogg',
  mov: 'video/quicktime',
  webm: 'video/webm',
  m4v: 'video/x-m4v',
  gz: 'application/gzip',
  zip: 'application/zip',
  css: 'text/css',
  html: 'text/html',
  htm: 'text/html',
  js: 'text/javascript',
  txt: 'text/plain',
  rtf: 'text/rtf',
  rtx: 'text/richtext',
});

/** The type of a saved file by its extension, or that of a selected file. */
export function getMimeType({ saved, file }: FileItem) {
  if (!saved) return file?.type ?? '';
  // Without a stored extension, the part after the last dot counts: "Plan.v2.PDF" gives "PDF",
  // then "pdf". A name without a dot is used whole and normally finds no entry.
  const extension = saved.extension || saved.name.split('.').at(-1) || '';
  return TYPES[extension.toLowerCase()] ?? '';
}
