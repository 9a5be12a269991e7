/*
 * Shows the saved text of a field in a published post, with the field's post label above it and
 * the post's files passed along for the images in the text.
 */
import type { InlineAttachment } from 'app/_components/HTMLContent/parseHTML';
import type { FieldLabel } from 'app/_components/Post/fieldTypes/PostFieldProps';
import { StoredText } from 'app/_components/Post/fieldTypes/StoredText';
import { ViewLabel } from 'app/_components/Post/ViewLabel';

interface TextareaViewModeProps {
  savedValue: unknown;
  label?: FieldLabel;
  /** The post's files, including the images of the text. */
  savedAttachments?: readonly InlineAttachment[];
}

export function TextareaViewMode({ savedValue, label, savedAttachments }: TextareaViewModeProps) {
  // An empty text ends here as well, so a label doesn't appear without text below it.
  if (!savedValue) return null;
  return (
    <>
      <ViewLabel>{label?.post}</ViewLabel>
      <StoredText text={String(savedValue)} inlineAttachments={savedAttachments} />
    </>
  );
}
