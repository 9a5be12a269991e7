/*
 * Renders a post's file field, as a read-only list or as an editor, depending on the mode in the
 * post context. Both branches start from the same file items, converted from the saved value.
 * Unsaved edits arrive separately in editedValue, and the editor reports changes through onChange.
 * The field's options are converted to the types that the child components expect at the point
 * where they are passed down.
 */
import { Label } from 'app/_components/FormElements';
import { type PostFieldProps, readOptions } from 'app/_components/Post/fieldTypes/PostFieldProps';
import { PostContextMode } from 'app/_components/Post/PostContext/types';
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { ValidationWrapper } from 'app/_components/Post/ValidationWrapper';
import { ViewLabel } from 'app/_components/Post/ViewLabel';
import styled from 'app/theme/styled';
import { useMemo } from 'react';
import { FileAttachmentsViewMode } from './FileAttachmentsViewMode';
import { type FileItem, translateFileIntoFileItem } from './FileItem';
import { PostFileAttachmentsAddEditMode } from './PostFileAttachmentsAddEditMode';

type Props = Pick<
  PostFieldProps,
  'name' | 'label' | 'options' | 'savedValue' | 'editedValue' | 'onChange'
> & {
  /** Limits the selection to this type. */
  fileType?: 'video' | 'image';
};

/** Files with their own field in the form. */
export function FileAttachmentsField({
  name,
  label,
  options,
  savedValue,
  editedValue,
  onChange,
  fileType,
}: Props) {
  const { mode } = usePostContextState();
  // Keeps the same item objects until savedValue changes, so the memoized previews aren't given
  // new ones on each render. A value that isn't an array, such as text, gives an empty list.
  const items = useMemo(() => translateFileIntoFileItem(savedValue), [savedValue]);
  // An undefined show_download stays undefined so that the preview's own default, true, applies,
  // while a missing show_embed or show_view_report counts as false. A max of 0 or 'abc' becomes
  // undefined, because 0 and NaN are both falsy.
  const { allow_requirements, show_download, show_embed, show_view_report, disclaimer, max } =
    readOptions(options);
  if (mode === PostContextMode.view)
    return (
      <StyledField>
        <StyledLabel>
          <ViewLabel>{label.post}</ViewLabel>
        </StyledLabel>
        <FileAttachmentsViewMode
          fileItems={items}
          showDownload={show_download === undefined ? undefined : Boolean(show_download)}
          showEmbed={Boolean(show_embed)}
          showViewReport={Boolean(show_view_report)}
          disclaimer={disclaimer ? String(disclaimer) : undefined}
        />
      </StyledField>
    );
  // Every mode other than view gets the editor.
  return (
    <StyledField>
      <ValidationWrapper inputName={name}>
        <StyledLabel>
          <Label>{label.input}</Label>
        </StyledLabel>
        <PostFileAttachmentsAddEditMode
          fileItems={items}
          editedItems={editedValue as FileItem[] | undefined}
          onChange={onChange}
          allowRequirements={Boolean(allow_requirements)}
          maxFiles={Number(max) || undefined}
          fileType={fileType}
          fieldName={name}
        />
      </ValidationWrapper>
    </StyledField>
  );
}

const StyledField = styled.div`
  margin-bottom: 0.5rem;
`;

const StyledLabel = styled.div`
  margin-bottom: 0.5rem;
  &:empty {
    display: none;
  }
`;
