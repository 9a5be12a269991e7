/*
 * Shows an image that stays transparent until it has loaded, and a notice in its place if loading
 * fails. The known dimensions decide how much space is held in the meantime: the exact box with
 * both, a minimum height with the height alone, nothing otherwise. The content is the same whether
 * or not the image can be clicked; a click handler turns the box around it into a button.
 */
import { css } from '@emotion/react';
import { faImage } from '@fortawesome/free-solid-svg-icons/faImage';
import { Icon } from 'app/_components/Icon';
import { bareButton } from 'app/theme/bareButton';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { T7 } from 'app/theme/typography';
import { type MouseEventHandler, useState } from 'react';

const MAX_HEIGHT = 400;

interface ImagePreloaderProps {
  src: string;
  /** The height of the image in pixels, if known. */
  height?: number;
  /** With width and height, the exact space is reserved before the image has loaded. */
  width?: number;
  duration?: string;
  ease?: string;
  onClick?: MouseEventHandler;
}

/** An image that fades in when it has loaded. */
export function ImagePreloader({
  src,
  height = 0,
  width = 0,
  duration = '300ms',
  ease = 'cubic-bezier(0.215, 0.61, 0.355, 1)',
  onClick,
}: ImagePreloaderProps) {
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  // Small images aren't enlarged: a height of 250 stays 250, while 900 or an unknown height gives
  // 400.
  const maxHeight = height > 0 && height < MAX_HEIGHT ? height : MAX_HEIGHT;
  // The width follows from the limited height. An image of 1200×800 is limited to 400 pixels in
  // height, so it gets 1200 × 400 / 800 = 600 pixels in width. If a dimension is unknown this is
  // false, which adds nothing when it is spread into the style.
  const reserved = width > 0 &&
    height > 0 && { width: (width * maxHeight) / height, aspectRatio: `${width} / ${height}` };
  // Props for whichever element wraps the content. Inside the component this name hides the css
  // fragment below.
  const box = {
    onClick,
    // Reserves space, so that the layout doesn't shift when the image has loaded.
    style: { minHeight: !reserved && state === 'loading' && height > 0 ? maxHeight : undefined },
  };
  // A failed image is removed from the page, but the box keeps its click handler.
  const content =
    state === 'failed' ? (
      <>
        <Icon icon={faImage} />
        <StyledNotice>This image can't be shown.</StyledNotice>
      </>
    ) : (
      <StyledPicture
        src={src}
        alt=""
        style={{
          ...reserved,
          maxHeight,
          opacity: state === 'loaded' ? 1 : 0,
          transition: `opacity ${duration} ${ease}`,
        }}
        onLoad={() => setState('loaded')}
        onError={() => setState('failed')}
      />
    );
  // The picture has an empty alternative text, so the button needs a name of its own.
  return onClick ? (
    <StyledButton type="button" aria-label="Open the image" {...box}>
      {content}
    </StyledButton>
  ) : (
    <StyledBox {...box}>{content}</StyledBox>
  );
}

const box = css`
  display: flex;
  align-items: center;
  justify-content: center;
  width: fit-content;
  max-width: 100%;
  overflow: hidden;
`;

const StyledBox = styled.div`
  ${box}
  background: ${({ theme }) => theme.color.neutral[100]};
`;

const StyledButton = styled.button`
  ${bareButton}
  ${box}
  background: ${({ theme }) => theme.color.neutral[100]};
  ${focusRing}
`;

const StyledPicture = styled.img`
  display: block;
  max-width: 100%;
  object-fit: contain;
`;

const StyledNotice = styled(T7)`
  padding-inline-end: 0.75rem;
`;
