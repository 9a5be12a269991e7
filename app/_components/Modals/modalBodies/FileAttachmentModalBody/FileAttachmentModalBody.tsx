import { faUpload } from '@fortawesome/free-solid-svg-icons/faUpload';
import { InlineFile } from 'app/_components/File';
import { Button } from 'app/_components/FormElements';
import { getUniqueFiles, useSendToChat } from 'app/_components/ToastNotifications/useSendToChat';
import { useUnsavedGuard } from 'app/_helpers/hooks/useUnsavedGuard';
import type { UploadableFile } from 'app/_helpers/uploadFile';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { useEffect, useRef, useState } from 'react';
import { DropView, StyledBody } from './DropView';
import { ImagePreview } from './ImagePreview';

interface FileAttachmentProps {
  /** The chat that receives the files. Not needed for cropping a picture. */
  roomId?: number | null;
  files?: UploadableFile[];
  hideUploadButton?: boolean;
  /** A single picture is cropped first. */
  allowCrop?: boolean;
  disableReselect?: boolean;
  onFileCrop?: (file: File) => void;
  /** Called when the files are being sent and the dialog has closed. */
  onSent?: () => void;
  /** The size of the cropped picture in pixels. */
  width?: number;
  height?: number;
  closeModal: () => void;
}

/** Types that are previewed before they are sent. Images of all types can be cropped. */
const PREVIEWED = ['image/jpeg', 'image/png'];

/** Shows files before they are sent to a chat, or crops a picture to the required size. */
export function FileAttachmentModalBody({
  roomId,
  files,
  hideUploadButton = false,
  allowCrop = false,
  disableReselect = false,
  onFileCrop,
  onSent,
  width,
  height,
  closeModal,
}: FileAttachmentProps) {
  const sendToChat = useSendToChat();
  /** Null until files are selected. */
  const [uniqueFiles, setUniqueFiles] = useState(() => (files ? getUniqueFiles(files) : null));
  // A single file is quickly selected again.
  useUnsavedGuard(() => uniqueFiles !== null && uniqueFiles.length > 1);
  const uploadButton = useRef<HTMLButtonElement>(null);
  useEffect(() => {
    if (!uniqueFiles) return;
    // After the dialog has taken the focus.
    const timer = window.setTimeout(() => uploadButton.current?.focus(), 10);
    return () => window.clearTimeout(timer);
  }, [uniqueFiles]);

  if (!uniqueFiles) return <DropView onTake={(taken) => setUniqueFiles(getUniqueFiles(taken))} />;

  const upload = () => {
    sendToChat(roomId ?? 0, uniqueFiles);
    closeModal();
    // After the dialog has returned the focus to the button that opened it.
    if (onSent) window.setTimeout(onSent);
  };

  const [first, ...others] = uniqueFiles;
  const isPreviewed = first && others.length === 0 && (allowCrop || PREVIEWED.includes(first.file.type));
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

const StyledFiles = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.4rem;
`;

const StyledUpload = styled.div`
  align-self: flex-end;
`;
