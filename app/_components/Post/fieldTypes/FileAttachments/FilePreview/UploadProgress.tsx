/*
 * Uploads one file and shows the progress or, after a failure, the error with its buttons. When
 * the hook delivers the saved record, an effect passes it to the card, which stops rendering this
 * component once its item holds the record.
 */
import type { Attachment } from 'app/_components/Post/fieldTypes/FileAttachments/FileItem';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import type { UploadableFile } from 'app/_helpers/uploadFile';
import { useUploadFileWithProgress } from 'app/graphql/hooks/posts';
import styled from 'app/theme/styled';
import { useEffect } from 'react';
import { UploadBar } from './UploadBar';
import { UploadProgressManagement } from './UploadProgressManagement';

interface UploadProgressProps {
  file: UploadableFile;
  onFileUploaded: (saved: Attachment) => void;
  onCancel: () => void;
}

/** Uploads the file when it mounts. */
export function UploadProgress({ file, onFileUploaded, onCancel }: UploadProgressProps) {
  const { data, progressValue, error, loading, retry } = useUploadFileWithProgress({ file });
  // The card passes a new function on each render. As a dependency, it would make the effect run
  // again and report the same record repeatedly.
  const latest = useLatest(onFileUploaded);
  useEffect(() => {
    if (data) latest.current(data);
  }, [data, latest]);
  return (
    <StyledBox>
      {error ? (
        <UploadProgressManagement error={error} retry={() => void retry()} onCancel={onCancel} />
      ) : (
        <UploadBar loading={loading} progressValue={progressValue} />
      )}
    </StyledBox>
  );
}

const StyledBox = styled.div`
  padding: 0 0.5rem 0.5rem 2.5rem;
`;
