/*
 * Adapts a profile field to the file editor that posts use: the saved value is converted into file
 * items, and the editor reports changes through onChange.
 */
import { Label } from 'app/_components/FormElements';
import { FileAttachmentsAddEditMode } from 'app/_components/Post/fieldTypes/FileAttachments';
import {
  type FileItem,
  translateFileIntoFileItem,
} from 'app/_components/Post/fieldTypes/FileAttachments/FileItem';
import type { FieldLabel } from 'app/_components/Post/fieldTypes/PostFieldProps';
import styled from 'app/theme/styled';
import { useMemo } from 'react';

interface ProfileFilesProps {
  name: string;
  label: FieldLabel;
  savedValue: unknown;
  /**
   * Must be what onChange delivered, or undefined: unlike savedValue, it is cast to file items
   * below and not converted.
   */
  editedValue: unknown;
  onChange: (files: FileItem[]) => void;
}

/** The files of a profile field. */
export function ProfileFileAttachmentsEditMode({
  name,
  label,
  savedValue,
  editedValue,
  onChange,
}: ProfileFilesProps) {
  // Memoized so that the editor gets the same result on each render for as long as savedValue is
  // the same reference.
  const fileItems = useMemo(() => translateFileIntoFileItem(savedValue), [savedValue]);
  return (
    <StyledField>
      <StyledLabel>
        <Label>{label.input}</Label>
      </StyledLabel>
      <FileAttachmentsAddEditMode
        fileItems={fileItems}
        editedItems={editedValue as FileItem[] | undefined}
        fieldName={name}
        onChange={onChange}
      />
    </StyledField>
  );
}

const StyledField = styled.div`
  padding-bottom: 0.5rem;
`;

const StyledLabel = styled.div`
  margin-bottom: 0.25rem;
`;
