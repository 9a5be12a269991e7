import { usePostContextState } from '../../PostContext/usePostContextState';
import type { PostFieldProps } from '../PostFieldProps';
import { TextareaViewMode } from './TextareaViewMode';

/** A long text with formatting and images. */
export function PostTextarea({ savedValue, label }: PostFieldProps) {
  const { saved } = usePostContextState();
  return (
    <TextareaViewMode savedValue={savedValue} label={label} savedAttachments={saved?.content?.attachments} />
  );
}
