import { Button } from 'app/_components/FormElements';
import { useUniversalDropzone } from 'app/_helpers/hooks/useUniversalDropzone';
import type { UploadableFile } from 'app/_helpers/uploadFile';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { isAndroidApp } from 'app/native/isNative';
import styled from 'app/theme/styled';
import { T5 } from 'app/theme/typography';
import type { ReactNode } from 'react';

interface DropViewProps {
  onTake: (files: UploadableFile[]) => void;
  /** The selected file, which can only be replaced by dropping another one. */
  children?: ReactNode;
}

/** A drop area with a button to select files. */
export function DropView({ onTake, children }: DropViewProps) {
  const { rootProps, getInputProps, isDragActive, open } = useUniversalDropzone({
    callback: onTake,
    noClick: !isAndroidApp(),
    noKeyboard: true,
  });
  return (
    <StyledBody>
      <StyledDropArea {...rootProps} isDragActive={isDragActive}>
        <input {...getInputProps()} />
        {children || (
          <T5>
            <Translate id="drag_files" />
          </T5>
        )}
      </StyledDropArea>
      {!children && <Button secondary center text={<Translate id="add_attachment" />} onClick={open} />}
    </StyledBody>
  );
}

export const StyledBody = styled.div`
  display: flex;
  flex-direction: column;
  gap: 1rem;
  box-sizing: border-box;
  min-width: min(25rem, calc(100vw - 4rem));
  max-width: calc(100vw - 2rem);
  max-height: calc(100vh - 8rem);
  /* Leaves room for the remove button, which extends beyond the image. */
  padding-top: 0.75rem;
  overflow: hidden auto;
`;

const StyledDropArea = styled('div', { shouldForwardProp: (name) => name !== 'isDragActive' })<{
  isDragActive: boolean;
}>`
  display: flex;
  align-items: center;
  justify-content: center;
  min-height: 8rem;
  border: 2px dashed ${({ theme }) => theme.color.neutral[300]};
  border-radius: 0.375rem;
  background: ${({ theme, isDragActive }) => (isDragActive ? theme.color.neutral[100] : 'none')};
`;
