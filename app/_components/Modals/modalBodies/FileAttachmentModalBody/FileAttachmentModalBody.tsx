import { faUpload } from '@fortawesome/free-solid-svg-icons/faUpload';
import { InlineFile } from 'app/_components/File';
import { Button } from 'app/_components/FormElements';
import { FileUploadToast } from 'app/_components/ToastNotifications/FileUploadToast';
import { useUniversalDropzone } from 'app/_helpers/hooks/useUniversalDropzone';
import type { UploadableFile } from 'app/_helpers/uploadFile';
import { uuid } from 'app/_helpers/uuid';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { isAndroidApp } from 'app/native/isNative';
import styled from 'app/theme/styled';
import { T5 } from 'app/theme/typography';
import { useSnackbar } from 'notistack';
import { useEffect, useRef, useState } from 'react';
import { ImagePreview } from './ImagePreview';

interface FileAttachmentProps {
  /** The chat that the files go to; not needed where a picture is only cut. */
  roomId?: number | null;
  files?: UploadableFile[];
  hideUploadButton?: boolean;
  /** A single picture is cut before it is taken. */
  allowCrop?: boolean;
  disableReselect?: boolean;
  onFileCrop?: (file: File) => void;
  /** The size in pixels that the picture is cut to. */
  width?: number;
  height?: number;
  closeModal: () => void;
}

export const getUniqueFiles = (files: readonly UploadableFile[]) =>
  files.map((file) => ({ file, uuid: uuid() }));

const PREVIEWED = ['image/jpeg', 'image/png'];

/** Shows files before they are sent to a chat, or cuts a picture to the size that is needed. */
export function FileAttachmentModalBody({
  roomId,
  files,
  hideUploadButton = false,
  allowCrop = false,
  disableReselect = false,
  onFileCrop,
  width,
  height,
  closeModal,
}: FileAttachmentProps) {
  const { enqueueSnackbar } = useSnackbar();
  /** Null until some are chosen. */
  const [uniqueFiles, setUniqueFiles] = useState(() => (files ? getUniqueFiles(files) : null));
  const uploadButton = useRef<HTMLButtonElement>(null);
  useEffect(() => {
    if (!uniqueFiles) return;
    // The dialog takes the focus first.
    const timer = window.setTimeout(() => uploadButton.current?.focus(), 10);
    return () => window.clearTimeout(timer);
  }, [uniqueFiles]);

  if (!uniqueFiles) return <DropView onTake={(taken) => setUniqueFiles(getUniqueFiles(taken))} />;

  const upload = () => {
    for (const uniqueFile of uniqueFiles) {
      enqueueSnackbar('', {
        key: uniqueFile.uuid,
        persist: true,
        anchorOrigin: { vertical: 'top', horizontal: 'center' },
        content: (
          <div>
            <FileUploadToast uniqueFile={uniqueFile} roomId={roomId ?? 0} />
          </div>
        ),
      });
    }
    closeModal();
  };

  const [first, ...others] = uniqueFiles;
  const isPreviewed = first && others.length === 0 && PREVIEWED.includes(first.file.type);
  return (
    <StyledBody>
      {isPreviewed ? (
        <ImagePreview
          key={first.uuid}
          file={first.file}
          onClick={() => setUniqueFiles(null)}
          onFileCrop={(cropped) => {
            onFileCrop?.(cropped);
            closeModal();
          }}
          width={width}
          height={height}
          allowCrop={allowCrop}
          disableReselect={disableReselect}
        />
      ) : (
        <StyledFiles>
          {uniqueFiles.map(({ file, uuid: id }) => (
            <InlineFile key={id} file={file} />
          ))}
        </StyledFiles>
      )}
      {!hideUploadButton && (
        <StyledUpload>
          <Button
            ref={uploadButton}
            width="auto"
            text={<Translate id="upload" />}
            rightIcon={faUpload}
            onClick={upload}
          />
        </StyledUpload>
      )}
    </StyledBody>
  );
}

export default FileAttachmentModalBody;

function DropView({ onTake }: { onTake: (files: UploadableFile[]) => void }) {
  const { rootProps, getInputProps, isDragActive, open } = useUniversalDropzone({
    callback: onTake,
    noClick: !isAndroidApp(),
    noKeyboard: true,
  });
  return (
    <StyledBody>
      <StyledDropArea {...rootProps} isDragActive={isDragActive}>
        <input {...getInputProps()} />
        <T5>
          <Translate id="drag_files" />
        </T5>
      </StyledDropArea>
      <Button secondary center text={<Translate id="add_attachment" />} onClick={open} />
    </StyledBody>
  );
}

const StyledBody = styled.div`
  display: flex;
  flex-direction: column;
  gap: 1rem;
  box-sizing: border-box;
  min-width: min(25rem, calc(100vw - 4rem));
  max-width: calc(100vw - 2rem);
  max-height: calc(100vh - 8rem);
  /* The icon that takes a picture away sticks out of it. */
  padding-top: 0.75rem;
  overflow: hidden auto;
`;

const StyledDropArea = styled('div', { shouldForwardProp: (name) => name !== 'isDragActive' })<{
  isDragActive: boolean;
}>`
  display: flex;
  align-items: center;
  justify-content: center;
  height: 8rem;
  border: 2px dashed ${({ theme }) => theme.color.neutral[300]};
  border-radius: 0.375rem;
  background: ${({ theme, isDragActive }) => (isDragActive ? theme.color.neutral[100] : 'none')};
`;

const StyledFiles = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.4rem;
`;

const StyledUpload = styled.div`
  align-self: flex-end;
`;
