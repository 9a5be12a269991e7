/*
 * Connects a rich text with the post's state. View mode shows the saved text and files; otherwise
 * the editor's changes go through `handleOnChange`, which can update the field and the shared
 * attachments. Ids of removed images are filtered first: the edited texts are laid over the saved
 * ones and this field is blanked, so that its own old text can't hold on to a file.
 */
import { useChangeAttachments } from 'app/_components/Post/fieldTypes/FileAttachments/useChangeAttachments';
import type { PostFieldProps } from 'app/_components/Post/fieldTypes/PostFieldProps';
import { useGlobalMentionHashtagContext } from 'app/_components/Post/GlobalMentionAndHashtags/GlobalMentionAndHashtagContext';
import { PostContextMode } from 'app/_components/Post/PostContext/types';
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { ValidationWrapper } from 'app/_components/Post/ValidationWrapper';
import { useMemo } from 'react';
import { holdsImage } from './imageSources';
import { TextareaAddEditMode } from './TextareaAddEditMode';
import { TextareaViewMode } from './TextareaViewMode';
import { useHandleOnChange } from './useHandleOnChange';

/** A long text with formatting and images. */
export function PostTextarea({
  name,
  label,
  required,
  savedValue,
  editedValue,
  preFilledValue,
  onChange,
}: PostFieldProps) {
  const { mode, saved, state } = usePostContextState();
  const { addMentions, addTags } = useGlobalMentionHashtagContext();
  const changeAttachments = useChangeAttachments();
  const { handleOnChange } = useHandleOnChange({ stateUpdateDispatch: changeAttachments, onChange });

  const savedFiles = saved?.content?.attachments;
  const editedFiles = state.content.attachments;
  // Edited files come first, and a file may be in both lists. The saved ones are kept so that an
  // image can still be matched to its file after the file has left the edited list.
  const files = useMemo(() => [...(editedFiles ?? []), ...(savedFiles ?? [])], [editedFiles, savedFiles]);

  // Has to stay below the hooks, which must run in both modes.
  if (mode === PostContextMode.view)
    return <TextareaViewMode savedValue={savedValue} label={label} savedAttachments={savedFiles} />;

  /** Removing an image from this text keeps its file if another text of the post contains it. */
  const isInOtherText = (id: number | string) =>
    holdsImage({ ...(saved?.content?.form as object), ...state.content.form, [name]: '' }, id);
  // `listedFiles` is the saved list until there is an edited one. An edited list that is empty
  // counts as such.
  return (
    <ValidationWrapper inputName={name}>
      <TextareaAddEditMode
        name={name}
        label={label}
        required={required}
        padded
        savedValue={savedValue}
        editedValue={editedValue}
        preFilledValue={preFilledValue}
        savedAttachments={files}
        listedFiles={editedFiles ?? savedFiles}
        onChange={(html, images, removedIds) =>
          handleOnChange(
            html,
            images,
            removedIds?.filter((id) => !isInOtherText(id)),
          )
        }
        onAddMentions={addMentions}
        onAddTags={addTags}
      />
    </ValidationWrapper>
  );
}
