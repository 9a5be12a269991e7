/*
 * Shows one chosen image and, if cropping is allowed, lets the member mark an area and turn it
 * into a new file. An effect makes a preview URL, the image's load event sets the first crop area
 * from its size on screen, and dragging then replaces the area but keeps its scale. The crop
 * button passes the image element, the area and the scale to `getCroppedImg`; the resulting file
 * goes to `onFileCrop` and a failure to the error snackbar.
 */
import { faCrop } from '@fortawesome/free-solid-svg-icons/faCrop';
import { faXmark } from '@fortawesome/free-solid-svg-icons/faXmark';
import { Button } from 'app/_components/FormElements';
import { Glyph } from 'app/_components/Icon/Glyph';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { getPreviewUrl } from 'app/_helpers/getPreviewUrl';
import type { UploadableFile } from 'app/_helpers/uploadFile';
import { bareButton } from 'app/theme/bareButton';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { useEffect, useRef, useState } from 'react';
import ReactCrop, { type PixelCrop } from 'react-image-crop';
import 'react-image-crop/dist/ReactCrop.css';
import { fitCropArea, getCroppedImg } from './getCroppedImg';

/** The maximum height of a crop area that the member draws freely. */
const MAX_FREE_HEIGHT = 100;

interface ImagePreviewProps {
  file: UploadableFile;
  /** Removes the image. */
  onClick: () => void;
  /**
   * Receives the cropped area as a PNG file named `resizedFile`.
   */
  onFileCrop: (file: File) => void;
  width?: number;
  height?: number;
  allowCrop: boolean;
  disableReselect: boolean;
}

export function ImagePreview({
  file,
  onClick,
  onFileCrop,
  width,
  height,
  allowCrop,
  disableReselect,
}: ImagePreviewProps) {
  const previewUrl = usePreviewUrl(file);
  const { enqueueError } = useErrorSnackbar();
  const picture = useRef<HTMLImageElement>(null);
  // Undefined until the image has loaded. `scale` is the size on screen divided by the requested
  // size. For a requested 400 by 400 and an image shown at 200 by 300 it is 0.5, so the area is
  // 200 by 200 and dividing by 0.5 restores 400 by 400 in the file.
  const [area, setArea] = useState<{ crop: PixelCrop; scale: number }>();
  // The URL is set by an effect, so the first render has none. Hooks have to stay above this
  // return.
  if (!previewUrl) return null;

  // The area keeps its size only if both dimensions are given. With one or none it can be resized,
  // up to `MAX_FREE_HEIGHT`.
  const isLocked = Boolean(width && height);
  const maxHeight = isLocked ? undefined : MAX_FREE_HEIGHT;
  const cropImage = () => {
    if (picture.current && area)
      getCroppedImg(picture.current, area.crop, 'resizedFile', area.scale).then(onFileCrop, enqueueError);
  };
  return (
    <StyledPreview>
      <StyledFrame>
        {!disableReselect && (
          <StyledRemove type="button" aria-label="Remove" onClick={onClick}>
            <Glyph icon={faXmark} />
          </StyledRemove>
        )}
        {allowCrop ? (
          <ReactCrop
            crop={area?.crop}
            locked={isLocked}
            maxHeight={maxHeight}
            onChange={(crop) => setArea((before) => ({ crop, scale: before?.scale ?? 1 }))}
          >
            <StyledCropped
              ref={picture}
              src={previewUrl}
              alt=""
              onLoad={({ currentTarget: shown }) => setArea(fitCropArea(shown, { width, height, maxHeight }))}
            />
          </ReactCrop>
        ) : (
          <StyledPicture src={previewUrl} alt={file.name} />
        )}
      </StyledFrame>
      {allowCrop && (
        <StyledCropButton>
          <Button width="auto" text="Crop image" rightIcon={faCrop} onClick={cropImage} />
        </StyledCropButton>
      )}
    </StyledPreview>
  );
}

/** A URL that is valid while the image is shown. */
function usePreviewUrl(file: UploadableFile) {
  const [url, setUrl] = useState<string>();
  useEffect(() => {
    const made = getPreviewUrl(file);
    setUrl(made);
    // Runs when the file changes or the preview unmounts, and releases the image data that the URL
    // holds.
    return () => URL.revokeObjectURL(made);
  }, [file]);
  return url;
}

const StyledPreview = styled.div`
  display: flex;
  flex-direction: column;
  align-items: center;
  gap: 1rem;
`;

const StyledFrame = styled.div`
  position: relative;
  max-width: 100%;
`;

const StyledRemove = styled.button`
  ${bareButton}
  position: absolute;
  top: 0;
  right: 0;
  z-index: 1;
  display: flex;
  align-items: center;
  justify-content: center;
  width: 2rem;
  height: 2rem;
  border-radius: 50%;
  background: ${({ theme }) => theme.color.neutral[600]};
  color: ${({ theme }) => theme.color.white};
  transform: translate(30%, -30%);
  ${focusRing}
`;

const StyledPicture = styled.img`
  display: block;
  max-width: 100%;
  max-height: 20rem;
  border-radius: 0.375rem;
`;

/* Keeps the button below the image in view. */
const StyledCropped = styled.img`
  display: block;
  max-width: 100%;
  && {
    max-height: calc(100vh - 14rem);
  }
`;

/* The dialog has no padding around the crop area. */
const StyledCropButton = styled.div`
  padding-bottom: 1rem;
`;
