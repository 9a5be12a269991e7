import { css } from '@emotion/react';
import { faUpload } from '@fortawesome/free-solid-svg-icons/faUpload';
import { Glyph } from 'app/_components/Icon/Glyph';
import { useUniversalDropzone } from 'app/_helpers/hooks/useUniversalDropzone';
import { getPhonePlatform } from 'app/_helpers/phonePlatform';
import type { UploadableFile } from 'app/_helpers/uploadFile';
import { hoverOnly } from 'app/theme/hoverOnly';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';

interface FileDropzoneProps {
  onDrop: (files: UploadableFile[]) => void;
  /** A MIME type pattern. */
  accept?: string;
}

export function FileDropzone({ onDrop, accept }: FileDropzoneProps) {
  const isMobileDevice = getPhonePlatform() !== undefined;
  const { rootProps, getInputProps, isDragActive } = useUniversalDropzone({ accept, callback: onDrop });
  return (
    <StyledZone
      {...rootProps}
      role="button"
      className={isDragActive ? 'active' : ''}
      isMobileDevice={isMobileDevice}
    >
      <input {...getInputProps()} />
      <T6>{isMobileDevice ? 'Click here to select files' : 'Click to select or drop files here'}</T6>
      <Glyph icon={faUpload} />
    </StyledZone>
  );
}

const StyledZone = styled('div', { shouldForwardProp: (name) => name !== 'isMobileDevice' })<{
  isMobileDevice: boolean;
}>`
  display: flex;
  align-items: center;
  justify-content: center;
  gap: 0.75rem;
  box-sizing: border-box;
  height: ${({ isMobileDevice }) => (isMobileDevice ? '2.5rem' : '6.25rem')};
  margin-bottom: 0.5rem;
  border-radius: 6px;
  cursor: pointer;
  ${({ theme }) => css`
    border: 2px dashed ${theme.color.neutral[200]};
    color: ${theme.color.neutral[600]};
    ${hoverOnly(css`
      &:hover {
        background: ${theme.color.neutral[100]};
      }
    `)}
    &.active {
      background: ${theme.color.neutral[200]};
    }
    &:focus-visible {
      border-radius: 0.5rem;
      outline: 2px solid ${theme.color.accentText};
      outline-offset: 2px;
    }
  `}
`;
