/*
 * Joins the rich text editor with the uploads of its images. A change in the editor goes through
 * `takeText` to `useInlineImages`, which gets `onChange` to report the text to store. Each source
 * in `images.uploads` mounts an `InlineUpload`, whose result goes back to the same hook. The post
 * can ask for the latest text through a registered flush, and a text that unmounts during an
 * upload is kept in the in-flight context for the next mount.
 */
import { CustomEditor, type EditorHandle } from 'app/_components/FormElements/RichTextEditor';
import type { FileItem } from 'app/_components/Post/fieldTypes/FileAttachments/FileItem';
import { useInFlightAttachments } from 'app/_components/Post/fieldTypes/FileAttachments/InFlightAttachmentsContext';
import { type FieldLabel, startingText } from 'app/_components/Post/fieldTypes/PostFieldProps';
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { usePreFill } from 'app/_components/Post/usePreFill';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import type { SearchEntity } from 'app/graphql/hooks/search/searchEntity';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { type ComponentProps, useEffect, useRef, useState } from 'react';
import { InlineUpload } from './InlineUpload';
import { type InlineFile, useInlineImages } from './useInlineImages';

/**
 * The component sets these props itself, so they can't be passed through.
 */
type EditorProps = Omit<
  ComponentProps<typeof CustomEditor>,
  'label' | 'onChange' | 'defaultValue' | 'editorRef' | 'onMentionSelect' | 'onHashtagSelect'
>;

interface TextareaAddEditModeProps extends EditorProps {
  /** The stored text. */
  savedValue?: unknown;
  /** The text with the member's edits. */
  editedValue?: unknown;
  preFilledValue?: unknown;
  label?: FieldLabel;
  /** The files that contain the text's images. */
  savedAttachments?: readonly InlineFile[];
  /** The files in the file list, if they differ. */
  listedFiles?: readonly InlineFile[];
  /**
   * Called with the text to store, its images, and the ids of images that it contained before. Pass
   * `useHandleOnChange`.
   */
  onChange: (html: string, images?: FileItem[], removedIds?: FileItem['id'][]) => void;
  onAddMentions?: (members: SearchEntity[]) => void;
  onAddTags?: (hashtags: SearchEntity[]) => void;
  /** Distinguishes this text from others with uploads in the same post. */
  name?: string;
}

/**
 * Compared by identity below: a text has no files if the prop is left out, whereas an empty array
 * from the caller still allows images. Being constant, it also doesn't trigger the effect on
 * `listedFiles`.
 */
const NO_FILES: readonly InlineFile[] = [];
const doNothing = () => undefined;

/** An editor for rich text with mentions, hashtags and images. */
export function TextareaAddEditMode({
  savedValue,
  editedValue,
  preFilledValue,
  label,
  savedAttachments = NO_FILES,
  listedFiles = savedAttachments,
  onChange,
  onAddMentions = doNothing,
  onAddTags = doNothing,
  name = '',
  ...editorProps
}: TextareaAddEditModeProps) {
  const { saved, state, addFlush } = usePostContextState();
  const unfinishedTexts = useInFlightAttachments()?.unfinishedTexts;
  const editor = useRef<EditorHandle>(null);
  // Fixed at mount, so that the member's own edits, which return as `editedValue`, don't change
  // the starting text.
  const [storedText] = useState(() => startingText({ editedValue, savedValue, preFilledValue }));
  // An unfinished text is used only while the field has edits. If there is none, or it is empty,
  // the stored text is taken.
  const [text] = useState(() => (editedValue !== undefined && unfinishedTexts?.get(name)) || storedText);
  const images = useInlineImages({
    text,
    storedText,
    // Profiles can't have attachments.
    hasFiles: savedAttachments !== NO_FILES,
    savedAttachments,
    listedFiles,
    editor,
    onChange,
  });
  usePreFill({ savedValue, editedValue, preFilledValue, apply: onChange });

  // The last text that was passed on. It lets the flush notice changes that the editor hasn't
  // reported yet.
  const shown = useRef(images.openingText);
  const takeText = (html: string) => {
    shown.current = html;
    images.handleChange(html);
  };
  const waitText = useTranslate({ id: 'pending_comment_uploads_error' });
  // Gives the effects below the newest functions without having to run again after each render.
  const latest = useLatest({ takeText, waitText, ...images });

  const startedFrom = useRef(savedValue);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each change of the list
  useEffect(() => {
    // The editor is asked as well, because a change that it hasn't reported yet leaves
    // `editedValue` undefined.
    const isUntouched = editedValue === undefined && editor.current?.getHTML() === images.openingText;
    // If somebody else's newer text replaces this one, it brings its own images.
    if (!isUntouched || savedValue === startedFrom.current) images.followList();
  }, [listedFiles]);

  useEffect(() => {
    // Returns what the post has to wait for, or undefined if nothing stands in the way. The text
    // is passed on first, so that it isn't lost even if an upload is still unfinished.
    const flush = () => {
      const html = editor.current?.getHTML();
      if (html === undefined) return undefined;
      if (html !== shown.current) latest.current.takeText(html);
      return latest.current.isUnfinished(html)
        ? { inputName: name, message: latest.current.waitText }
        : undefined;
    };
    return addFlush(flush);
  }, [addFlush, name, latest]);

  useEffect(() => {
    // The text was already read during the first render, so the entry can go. Otherwise a later
    // mount could find an outdated one.
    unfinishedTexts?.delete(name);
    return () => {
      const { uploads, getUnfinishedText } = latest.current;
      // Uses the remembered text, since the editor's ref may already be empty during unmounting.
      if (uploads.length > 0) unfinishedTexts?.set(name, getUnfinishedText(shown.current));
    };
  }, [unfinishedTexts, name, latest]);

  // Uploads are keyed by their source, so one continues while others come and go. Cancelling
  // removes the image through the editor, so that the text itself changes.
  return (
    <StyledFrame>
      <CustomEditor
        {...editorProps}
        editorRef={editor}
        label={label?.input}
        defaultValue={images.openingText}
        pluginConfig={{ emojiEnabled: true }}
        roomId={saved?.room?.id ?? state.roomId}
        onChange={takeText}
        onMentionSelect={(member) => onAddMentions([member])}
        onHashtagSelect={(hashtag) => onAddTags([hashtag])}
      />
      {images.uploads.map((source) => (
        <InlineUpload
          key={source}
          source={source}
          onFileUploaded={(record) => images.handleUploaded(source, record)}
          onCancel={() => editor.current?.removeImage(source)}
          onUnreadable={() => images.keepLinked(source)}
        />
      ))}
    </StyledFrame>
  );
}

/**
 * The upload box is positioned absolutely and needs this frame as its reference to sit at the
 * editor's lower edge.
 */
const StyledFrame = styled.div`
  position: relative;
`;
