/*
 * Shows an image, shrunk if necessary to 80% of the window's width and 75% of its height, padding
 * included.
 */
import styled from 'app/theme/styled';

/** An attached image at full size. */
export function ImagePreviewModalBody({ src }: { src: string }) {
  return <StyledImagePreview src={src} alt="" />;
}

export default ImagePreviewModalBody;

export const StyledImagePreview = styled.img`
  display: block;
  box-sizing: border-box;
  max-width: 80vw;
  max-height: 75vh;
  padding: 2rem;
  border-radius: 0.375rem;
`;
