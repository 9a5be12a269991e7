/*
 * Lets the user pick or drop an image and hands it to the caller once it fits the required size. A
 * file from the dropzone is measured first; it is then taken as it is, rejected with an error
 * message, or passed to the crop dialog. Both the direct path and the dialog end in the same
 * function, which updates the preview and notifies the caller.
 */
import { faImage } from '@fortawesome/free-solid-svg-icons/faImage';
import { Button, Label } from 'app/_components/FormElements';
import { ModalType, useModal } from 'app/_components/Modals';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { getPreviewUrl } from 'app/_helpers/getPreviewUrl';
import { useUniversalDropzone } from 'app/_helpers/hooks/useUniversalDropzone';
import { measureImage } from 'app/_helpers/measureImage';
import type { UploadableFile } from 'app/_helpers/uploadFile';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { type ReactNode, useState } from 'react';

interface ImageCropSelectorProps {
  /** The required size in pixels. Either side can be undefined. */
  width?: number;
  height?: number;
  label?: ReactNode;
  /** The initial image. */
  defaultUrl?: string;
  buttonText?: ReactNode;
  /** The factor by which the preview is reduced. */
  scale?: number;
  /** The accepted MIME types. */
  accept?: string;
  /**
   * Receives either the chosen file or the cropped one. It isn't called for an image that is too
   * small.
   */
  onChange: (file: UploadableFile, previewUrl: string) => void;
  rounded?: boolean;
}

/** Selects an image of a fixed size. Larger images are cropped. */
export function ImageCropSelector({
  width,
  height,
  label,
  defaultUrl,
  buttonText,
  scale = 1,
  accept,
  onChange,
  rounded = false,
}: ImageCropSelectorProps) {
  // The default is read on the first render; a later change of the prop doesn't replace the
  // preview.
  const [url, setUrl] = useState(defaultUrl);
  const { openModal } = useModal();
  const { enqueueError } = useErrorSnackbar();
  const tooSmall = useTranslate({ id: 'image_too_small' });

  const take = (file: UploadableFile, previewUrl: string) => {
    setUrl(previewUrl);
    onChange(file, previewUrl);
  };

  const check = async (file: UploadableFile) => {
    const picture = await measureImage(file);
    // Both sides must be given and match for this shortcut. If the height is undefined, even an
    // image of exactly the right width goes on to the dialog.
    if (picture.width === width && picture.height === height) return take(file, getPreviewUrl(file));
    // An undefined side counts as 0 and so can't be too small. For 64×64, an image of 50×80 is
    // rejected because 50 < 64, while 128×70 passes and is cropped.
    if (picture.width < (width ?? 0) || picture.height < (height ?? 0)) {
      enqueueError(tooSmall);
      return;
    }
    openModal(
      ModalType.attachFile,
      { noPadding: true },
      {
        files: [file],
        hideUploadButton: true,
        allowCrop: true,
        disableReselect: true,
        width,
        height,
        // The cropped file is a new one, so it needs its own preview URL. It is taken without
        // being measured again.
        onFileCrop: (cropped: File) => take(cropped, URL.createObjectURL(cropped)),
      },
    );
  };

  const { getInputProps, rootProps } = useUniversalDropzone({
    accept,
    multiple: false,
    // An empty selection is ignored. If measuring fails, the error is shown to the user and the
    // previous image stays.
    callback: ([file]) => {
      if (file) check(file).catch(enqueueError);
    },
  });

  // The preview has a size in pixels if both sides are set. The scale affects the preview alone:
  // 128×128 with a scale of 2 is shown at 64×64, but the file must still have 128×128 pixels.
  const isFixed = width && height;
  return (
    <div>
      <Label>{label}</Label>
      <StyledRow>
        <StyledPreview
          style={{
            width: isFixed ? width / scale : '100%',
            height: isFixed ? height / scale : '100%',
            borderRadius: rounded ? '50%' : '0.375rem',
          }}
        >
          {url && <img src={url} alt="Icon" />}
        </StyledPreview>
        <div {...rootProps}>
          <input {...getInputProps()} />
          <Button
            secondary
            text={buttonText}
            rightIcon={faImage}
            width="auto"
            // The drop area around the button handles the click. It must not submit a form.
            onClick={(event) => event.preventDefault()}
          />
        </div>
      </StyledRow>
    </div>
  );
}

const StyledRow = styled.div`
  display: flex;
  flex-wrap: wrap;
  align-items: center;
  gap: 1rem;
`;

const StyledPreview = styled.div`
  max-width: 100%;
  overflow: hidden;
  background: ${({ theme }) => theme.color.neutral[100]};
  img {
    display: block;
    width: 100%;
    height: 100%;
    object-fit: cover;
  }
`;
