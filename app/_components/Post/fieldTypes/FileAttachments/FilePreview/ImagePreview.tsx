/*
 * Shows an attachment's image, with a badge if it is the cover, and opens a modal on click. The
 * modal gets the same src as the preview.
 */
import { ImagePreloader } from 'app/_components/ImagePreloader';
import { ModalType, useModal } from 'app/_components/Modals';
import styled from 'app/theme/styled';
import { CoverIndicator } from './CoverIndicator';

interface ImagePreviewProps {
  src: string;
  isCover?: boolean;
  /** In pixels, if known. */
  width?: number;
  height?: number;
}

/** An image that opens at full size. */
export function ImagePreview({ src, isCover, width, height }: ImagePreviewProps) {
  const { openModal } = useModal();
  return (
    <StyledBox>
      <ImagePreloader
        src={src}
        width={width}
        height={height}
        onClick={() => openModal(ModalType.imagePreview, { noPadding: true }, { src })}
      />
      <CoverIndicator isCover={isCover} />
    </StyledBox>
  );
}

/**
 * The relative position anchors the CoverIndicator, which would otherwise be placed against some
 * outer element.
 */
const StyledBox = styled.div`
  position: relative;
  display: flex;
  justify-content: center;
  width: 100%;
  background: ${({ theme }) => theme.color.neutral[50]};
`;
