import { Error as ErrorBox } from 'app/_components/elements';
import { ImageCropSelector } from 'app/_components/ImageCropSelector';
import { UploadBar } from 'app/_components/Post/fieldTypes/FileAttachments/FilePreview/UploadBar';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import type { UploadableFile } from 'app/_helpers/uploadFile';
import { useUploadFileWithProgress } from 'app/graphql/hooks/posts/mutations/useUploadFileWithProgress';
import { usePluginSettings } from 'app/plugins/PluginSettings/PluginSettingsContext';
import styled from 'app/theme/styled';
import { useEffect, useState } from 'react';

const SIZE = 256;

interface IconSelectUploadProps {
  iconUrl?: string;
  /** Called with the URL of the uploaded icon. */
  onFileUploaded: (url: string) => void;
}

/** Selects a round icon and uploads it at once. */
export function IconSelectUpload({ iconUrl, onFileUploaded }: IconSelectUploadProps) {
  const [file, setFile] = useState<UploadableFile>();
  return (
    <StyledPlace>
      <ImageCropSelector
        width={SIZE}
        height={SIZE}
        scale={2}
        rounded
        label={`Image icon (${SIZE} x ${SIZE})`}
        buttonText="Select link icon"
        accept="image/*"
        defaultUrl={iconUrl}
        onChange={setFile}
      />
      {file && (
        <Upload
          file={file}
          onFileUploaded={(url) => {
            setFile(undefined);
            onFileUploaded(url);
          }}
        />
      )}
    </StyledPlace>
  );
}

function Upload({ file, onFileUploaded }: { file: UploadableFile; onFileUploaded: (url: string) => void }) {
  const { data, progressValue, error, loading } = useUploadFileWithProgress({ file });
  const { setUploading } = usePluginSettings();
  const latest = useLatest(onFileUploaded);
  const url = data?.url;
  useEffect(() => {
    if (url) latest.current(url);
  }, [url, latest]);
  useEffect(() => {
    setUploading(loading);
    return () => setUploading(false);
  }, [loading, setUploading]);
  return (
    <StyledBox>
      {error ? (
        <ErrorBox error={{ message: 'Error uploading inline attachment' }} />
      ) : (
        <UploadBar loading={loading} progressValue={progressValue} />
      )}
    </StyledBox>
  );
}

const StyledPlace = styled.div`
  position: relative;
`;

/* Overlays the picker, so that the layout doesn't shift. */
const StyledBox = styled.div`
  position: absolute;
  top: 50%;
  left: 50%;
  box-sizing: border-box;
  width: 20rem;
  max-width: 100%;
  padding: 0.5rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.medium};
  pointer-events: none;
  transform: translate(-50%, -50%);
`;
