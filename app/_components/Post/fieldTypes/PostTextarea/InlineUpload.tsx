import type { Attachment } from 'app/_components/Post/fieldTypes/FileAttachments/FileItem';
import { UploadBar } from 'app/_components/Post/fieldTypes/FileAttachments/FilePreview/UploadBar';
import { UploadProgressManagement } from 'app/_components/Post/fieldTypes/FileAttachments/FilePreview/UploadProgressManagement';
import { useInFlightAttachments } from 'app/_components/Post/fieldTypes/FileAttachments/InFlightAttachmentsContext';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { decodeString } from 'app/_helpers/decodeString';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useUploadFileWithProgress } from 'app/graphql/hooks/posts/mutations/useUploadFileWithProgress';
import styled from 'app/theme/styled';
import { useEffect, useState } from 'react';
import { isLocal } from './imageSources';

interface InlineUploadProps {
  /** The URL under which the editor shows the image. */
  source: string;
  onFileUploaded: (saved: Attachment) => void;
  /** Called when the image has to be removed from the text. */
  onCancel: () => void;
  /** Called if an image that is already on a server can't be downloaded from there. */
  onUnreadable: () => void;
}

/** Uploads an image that was inserted into a text. The post can't be published while this is mounted. */
export function InlineUpload({ source, onFileUploaded, onCancel, onUnreadable }: InlineUploadProps) {
  const [file, setFile] = useState<File>();
  const inFlight = useInFlightAttachments();
  const { enqueueError } = useErrorSnackbar();
  const latest = useLatest({ inFlight, enqueueError, onCancel, onUnreadable });

  useEffect(() => {
    latest.current.inFlight?.addPendingFileItems([{ id: source, inline: true }]);
    let isMounted = true;
    const refuse = () => {
      if (!isMounted) return;
      if (!isLocal(source)) return latest.current.onUnreadable();
      latest.current.enqueueError('Error: attachment failed to upload.');
      latest.current.onCancel();
    };
    readImage(source).then((image) => isMounted && setFile(image), refuse);
    return () => {
      isMounted = false;
      latest.current.inFlight?.removePendingFileItem(source);
    };
  }, [source, latest]);

  return file && <Upload file={file} onFileUploaded={onFileUploaded} onCancel={onCancel} />;
}

async function readImage(source: string) {
  const response = await fetch(source);
  const bytes = await response.blob();
  // The server may respond with an error, or with its sign-in page.
  if (!response.ok || !/^(image\/|$)/.test(bytes.type)) throw new Error(`There is no image at ${source}`);
  const extension = bytes.type.split('/')[1]?.replace(/\+.*/, '') ?? 'png';
  const name = decodeString(source.replace(/[?#].*/, '').replace(/.*\//, '')).replace(/\.\w+$/, '');
  return new File([bytes], `${name}.${extension}`, { type: bytes.type });
}

type UploadProps = Omit<InlineUploadProps, 'source' | 'onUnreadable'> & { file: File };

function Upload({ file, onFileUploaded, onCancel }: UploadProps) {
  const { data, progressValue, error, loading, retry } = useUploadFileWithProgress({ file });
  const latest = useLatest(onFileUploaded);
  useEffect(() => {
    if (data) latest.current(data);
  }, [data, latest]);
  if (error) return <UploadProgressManagement error={error} retry={() => void retry()} onCancel={onCancel} />;
  return (
    <StyledBox>
      <UploadBar loading={loading} progressValue={progressValue} />
    </StyledBox>
  );
}

/*
 * Placed at the lower edge of the editor, where it doesn't cover the text, and lets clicks through. Several uploads
 * overlap and look like one.
 */
const StyledBox = styled.div`
  position: absolute;
  top: calc(100% - 1rem);
  left: 50%;
  z-index: 5;
  box-sizing: border-box;
  width: 20rem;
  max-width: calc(100% - 2rem);
  padding: 0.5rem;
  border: 2px solid ${({ theme }) => theme.color.neutral[200]};
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  pointer-events: none;
  transform: translateX(-50%);
`;
