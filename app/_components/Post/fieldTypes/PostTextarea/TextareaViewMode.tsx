import type { InlineAttachment } from 'app/_components/HTMLContent/parseHTML';
import { ViewLabel } from '../../ViewLabel';
import type { FieldLabel } from '../PostFieldProps';
import { StoredText } from '../StoredText';

interface TextareaViewModeProps {
  savedValue: unknown;
  label?: FieldLabel;
  /** The post's files, including the images of the text. */
  savedAttachments?: readonly InlineAttachment[];
}

export function TextareaViewMode({ savedValue, label, savedAttachments }: TextareaViewModeProps) {
  if (!savedValue) return null;
  return (
    <>
      <ViewLabel>{label?.post}</ViewLabel>
      <StoredText text={String(savedValue)} inlineAttachments={savedAttachments} />
    </>
  );
}
