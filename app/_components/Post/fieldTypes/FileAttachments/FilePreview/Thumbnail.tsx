/*
 * Offers one possible poster as a button that passes its own URL to onClick.
 */
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { useState } from 'react';

interface ThumbnailProps {
  src: string;
  onClick: (src: string) => void;
}

/** An image that can be selected as a video's poster. Hidden if it fails to load. */
export function Thumbnail({ src, onClick }: ThumbnailProps) {
  // Stays set for the life of the component. VideoPreview uses the URL as the key, so another URL
  // mounts a new Thumbnail that starts without a failure.
  const [hasFailed, setFailed] = useState(false);
  if (hasFailed) return null;
  return (
    <StyledButton type="button" onClick={() => onClick(src)}>
      <img src={src} alt="Thumbnail" onError={() => setFailed(true)} />
    </StyledButton>
  );
}

const StyledButton = styled.button`
  width: 100%;
  max-width: 5.625rem;
  height: 4rem;
  padding: 0;
  border: none;
  border-radius: 0.375rem;
  overflow: hidden;
  background: none;
  cursor: pointer;
  ${focusRing}
  img {
    display: block;
    width: 100%;
    height: 100%;
    object-fit: cover;
  }
`;
