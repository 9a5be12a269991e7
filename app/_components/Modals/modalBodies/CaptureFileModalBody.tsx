/*
 * Lets a member choose existing files or take a photo or video, and hands either result to
 * `callback`. Chosen files arrive through the dropzone's `onDrop`. The camera buttons run through
 * `take`, which closes the dialog before it passes the files on.
 */
import { faCamera } from '@fortawesome/free-solid-svg-icons/faCamera';
import { faPhotoFilm } from '@fortawesome/free-solid-svg-icons/faPhotoFilm';
import { faVideo } from '@fortawesome/free-solid-svg-icons/faVideo';
import { Button } from 'app/_components/FormElements';
import { useUniversalDropzone } from 'app/_helpers/hooks/useUniversalDropzone';
import type { UploadableFile } from 'app/_helpers/uploadFile';
import { useNativeContext } from 'app/native/NativeContext';
import type { MediaFile } from 'app/native/shell';
import styled from 'app/theme/styled';

interface CaptureFileProps {
  callback: (files: UploadableFile[]) => void;
  accept?: string;
  closeModal: () => void;
}

/** Offers the camera and the photo library of an Android phone instead of the browser's file dialog. */
export default function CaptureFileModalBody({
  callback,
  accept = 'image/video',
  closeModal,
}: CaptureFileProps) {
  const { capturePhoto, captureVideo } = useNativeContext();
  const { rootProps, getInputProps } = useUniversalDropzone({ ignoreNative: true, onDrop: callback });

  // Returns a handler, so the camera starts only when that is called. The rejection handler is the
  // second argument of `then` and so covers the capture alone, not an error thrown by `callback`.
  const take = (capture: () => Promise<MediaFile[]>) => () =>
    capture().then(
      (files) => {
        closeModal();
        callback(files);
      },
      // The member has canceled the camera and can choose again.
      () => undefined,
    );

  return (
    <StyledChoice>
      <div {...rootProps}>
        <input {...getInputProps()} />
        <Button tertiary text="Photo library" leftIcon={faPhotoFilm} />
      </div>
      {accept.includes('image') && (
        <Button tertiary text="Take photo" leftIcon={faCamera} onClick={() => void take(capturePhoto)()} />
      )}
      {accept.includes('video') && (
        <Button tertiary text="Record video" leftIcon={faVideo} onClick={() => void take(captureVideo)()} />
      )}
    </StyledChoice>
  );
}

const StyledChoice = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  width: 9rem;
  margin: 0 auto;
`;
