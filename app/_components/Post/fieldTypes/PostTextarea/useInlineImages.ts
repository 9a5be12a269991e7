import type { EditorHandle } from 'app/_components/FormElements/RichTextEditor';
import {
  type Attachment,
  type FileItem,
  savedAttachmentToFileItem,
} from 'app/_components/Post/fieldTypes/FileAttachments/FileItem';
import { has } from 'app/_components/Post/fieldTypes/FileAttachments/mergeFileItems';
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
  /** The stored text to open with. */
  text: string;
  /** The same without what was still being uploaded. */
  storedText: string;
  /** Whether files can be attached to what is written here. */
  hasFiles: boolean;
  savedAttachments: readonly InlineFile[];
  /** What the list of files holds now. */
  listedFiles: readonly InlineFile[];
  editor: RefObject<EditorHandle | null>;
  /** Gets the text to store, its images, and the ids of those that it held before. */
  onChange: (html: string, images: FileItem[], removedIds: FileItem['id'][]) => void;
}

const urlOf = ({ url, saved }: InlineFile) => url ?? saved?.url;

/**
 * Exchanges the images of a text between the form in which it is stored and the one in which the editor shows it. New
 * ones are uploaded meanwhile; until then the text is stored without them, so that no word waits for a picture.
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
  /** Every image that the text has held, by the address under which the editor shows it. */
  const images = useRef(new Map<string, FileItem>());
  const heldIds = useRef(new Set<FileItem['id']>());
  const [openingText] = useState(() =>
    mapImageSources(text, (source) => {
      const id = readMarker(source);
      const file = id !== null && savedAttachments.find((candidate) => candidate.id === id);
      const url = file && urlOf(file);
      if (!url) return source;
      images.current.set(url, toInline(file));
      heldIds.current.add(file.id);
      return url;
    }),
  );
  /** The local addresses of the images that are on their way. */
  const [uploads, setUploads] = useState<readonly string[]>([]);

  /** Images that stay under their URL: those that the text had before, and those that can't be fetched. */
  const [linked] = useState(() => new Set(listImageSources(storedText)));
  const { cdn_url } = useAppSettings();
  /** Whether an image still has to be uploaded. One of another post would disappear when that post is deleted. */
  const isNew = (source: string) =>
    isLocal(source) || (hasFiles && !linked.has(source) && isOnServer(source, [getMainDomain(), cdn_url]));

  const findImage = (source: string) => {
    const known = images.current.get(source);
    if (known) return known;
    // Copied from another text of the post.
    const copied = savedAttachments.find((file) => file.inline && urlOf(file) === source);
    return copied && toInline(copied);
  };

  const tell = (html: string) => {
    const held: FileItem[] = [];
    const stored = mapImageSources(html, (source) => {
      const image = findImage(source);
      if (!image) return isNew(source) ? null : source;
      held.push(image);
      return toMarker(image.id);
    });
    const isHeld = (id: FileItem['id']) => held.some((image) => image.id === id);
    const removedIds = [...heldIds.current].filter((id) => !isHeld(id));
    for (const { id } of held) heldIds.current.add(id);
    onChange(stored, held, removedIds);
  };

  const findWaiting = (html: string) =>
    listImageSources(html).filter((source) => isNew(source) && !findImage(source));

  const handleChange = (html: string) => {
    const waiting = [...new Set(findWaiting(html))];
    setUploads((held) => (isEqual(held, waiting) ? held : waiting));
    tell(html);
  };

  const endUpload = (source: string) => {
    setUploads((held) => held.filter((other) => other !== source));
    if (editor.current) tell(editor.current.getHTML());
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
  /** The text as it was before the list took a picture out, by the picture's address. */
  const earlierTexts = useRef(new Map<string, string>());
  /** Takes out of the text what has left the list of files, and puts back what has come back there. */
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

  /** The text to open with in an editor that takes this one's place; images that were on their way begin again there. */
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
    /** Whether an image of the text is on its way. */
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
