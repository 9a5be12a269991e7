import type { EditorHandle } from 'app/_components/FormElements/RichTextEditor';
import {
  type Attachment,
  type FileItem,
  has,
  savedAttachmentToFileItem,
} from 'app/_components/Post/fieldTypes/FileAttachments/FileItem';
import { getMainDomain } from 'app/_helpers/auth';
import { useAppSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { isEqual } from 'es-toolkit';
import { type RefObject, useCallback, useRef, useState } from 'react';
import {
  isLocal,
  isOnServer,
  listImageSources,
  mapImageSources,
  readMarker,
  removeImage,
  restoreImage,
  toMarker,
} from './imageSources';

export type InlineFile = Pick<FileItem, 'id' | 'saved' | 'inline'> & { url?: string | null };

interface Options {
  /** The initial text. */
  text: string;
  /** The initial text without images that were still uploading. */
  storedText: string;
  /** Whether the edited record can have attachments. */
  hasFiles: boolean;
  savedAttachments: readonly InlineFile[];
  listedFiles: readonly InlineFile[];
  editor: RefObject<EditorHandle | null>;
  /** Called with the text to store, its images, and the ids of images that it contained before. */
  onChange: (html: string, images: FileItem[], removedIds: FileItem['id'][]) => void;
}

const urlOf = ({ url, saved }: InlineFile) => url ?? saved?.url;

/**
 * Converts image sources between the stored text and the editor, and uploads new images. Until an upload finishes,
 * the text is stored without the image, so that no text has to wait for it.
 */
export function useInlineImages({
  text,
  storedText,
  hasFiles,
  savedAttachments,
  listedFiles,
  editor,
  onChange,
}: Options) {
  /** Every image that the text has contained, by its source in the editor. */
  const images = useRef(new Map<string, FileItem>());
  const savedIds = useRef(new Set<FileItem['id']>());
  const [openingText] = useState(() =>
    mapImageSources(text, (source) => {
      const id = readMarker(source);
      const file = id !== null && savedAttachments.find((candidate) => candidate.id === id);
      const url = file && urlOf(file);
      if (!url) return source;
      images.current.set(url, toInline(file));
      savedIds.current.add(file.id);
      return url;
    }),
  );
  /** The sources of images that are uploading. */
  const [uploads, setUploads] = useState<readonly string[]>([]);

  /** Images that keep their URL: those that the text already had, and those that can't be fetched. */
  const [linked] = useState(() => new Set(listImageSources(storedText)));
  const { cdn_url } = useAppSettings();
  /** Whether the image has to be uploaded. An image of another post would disappear when that post is deleted. */
  const isNew = (source: string) =>
    isLocal(source) || (hasFiles && !linked.has(source) && isOnServer(source, [getMainDomain(), cdn_url]));

  const findImage = (source: string) => {
    const known = images.current.get(source);
    if (known) return known;
    // Copied from another text of the same post.
    const copied = savedAttachments.find((file) => file.inline && urlOf(file) === source);
    return copied && toInline(copied);
  };

  const reportUploads = (html: string) => {
    const shownImages: FileItem[] = [];
    const stored = mapImageSources(html, (source) => {
      const image = findImage(source);
      if (!image) return isNew(source) ? null : source;
      shownImages.push(image);
      return toMarker(image.id);
    });
    const isHeld = (id: FileItem['id']) => shownImages.some((image) => image.id === id);
    const removedIds = [...savedIds.current].filter((id) => !isHeld(id));
    for (const { id } of shownImages) savedIds.current.add(id);
    onChange(stored, shownImages, removedIds);
  };

  const findWaiting = (html: string) =>
    listImageSources(html).filter((source) => isNew(source) && !findImage(source));

  const handleChange = (html: string) => {
    const waiting = [...new Set(findWaiting(html))];
    setUploads((shownImages) => (isEqual(shownImages, waiting) ? shownImages : waiting));
    reportUploads(html);
  };

  const endUpload = (source: string) => {
    setUploads((shownImages) => shownImages.filter((other) => other !== source));
    if (editor.current) reportUploads(editor.current.getHTML());
  };
  const handleUploaded = (source: string, saved: Attachment) => {
    images.current.set(source, toInline({ id: saved.id, saved }));
    endUpload(source);
  };
  const keepLinked = (source: string) => {
    linked.add(source);
    endUpload(source);
  };

  const wasListed = useRef(listedFiles);
  /** The text before an image was removed in the file list, by the image's source. */
  const earlierTexts = useRef(new Map<string, string>());
  /** Removes images from the text that were removed in the file list, and restores those that were put back there. */
  const followList = () => {
    const isListed = has(listedFiles);
    const wasThere = has(wasListed.current);
    wasListed.current = listedFiles;
    const shown = editor.current?.getHTML() ?? '';
    let html = shown;
    for (const [source, image] of images.current) {
      const isShown = listImageSources(html).includes(source);
      const earlier = earlierTexts.current.get(source);
      if (isShown && wasThere(image) && !isListed(image)) {
        earlierTexts.current.set(source, html);
        html = removeImage(html, source);
      } else if (earlier !== undefined && isListed(image)) {
        earlierTexts.current.delete(source);
        if (!isShown) html = restoreImage(html, earlier, source);
      }
    }
    if (html === shown) return;
    editor.current?.setHTML(html);
    handleChange(html);
  };

  /** The initial text for an editor that replaces this one. Unfinished uploads start again there. */
  const getUnfinishedText = useCallback(
    (html: string) =>
      mapImageSources(html, (source) => {
        const image = images.current.get(source);
        return image ? toMarker(image.id) : source;
      }),
    [],
  );

  return {
    openingText,
    uploads,
    /** Whether an image of the text is still uploading. */
    isUnfinished: (html: string) => findWaiting(html).length > 0,
    handleChange,
    handleUploaded,
    keepLinked,
    followList,
    getUnfinishedText,
  };
}

function toInline({ id, saved }: InlineFile): FileItem {
  return { ...savedAttachmentToFileItem({ id, saved }), required: false, inline: true };
}
