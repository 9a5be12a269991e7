/*
 * Shows an image of a message, with a bar that fades in over its lower edge on hover. The image
 * and the bar share one click handler, which opens the image's URL as an external link.
 */
import { faArrowUpRightFromSquare } from '@fortawesome/free-solid-svg-icons/faArrowUpRightFromSquare';
import { Glyph } from 'app/_components/Icon/Glyph';
import { ImagePreloader } from 'app/_components/ImagePreloader';
import type { ChatAtom } from 'app/graphql/hooks/chat';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { openExternalLink } from 'app/native/openExternalLink';
import styled from 'app/theme/styled';
import { T7 } from 'app/theme/typography';

export function AtomImageTemplate({ atom: { url, width, height } }: { atom: ChatAtom }) {
  const open = () => {
    if (url) openExternalLink(url);
  };
  // The bar is hidden from screen readers because it repeats the image's own action. Missing
  // dimensions are passed on as 0.
  return (
    <StyledImage>
      <ImagePreloader src={url} width={width ?? 0} height={height ?? 0} onClick={open} />
      <StyledFooter className="open-image" onClick={open} aria-hidden>
        <Translate id="click_to_view_new_tab" />
        <Glyph icon={faArrowUpRightFromSquare} />
      </StyledFooter>
    </StyledImage>
  );
}

/**
 * Made transparent rather than removed, so that the opacity can fade. The hover rule in
 * `StyledImage` finds it by its `open-image` class.
 */
const StyledFooter = styled(T7)`
  position: absolute;
  right: 0;
  bottom: 0;
  left: 0;
  /* Stays on one line, even if it is wider than the image. */
  min-width: max-content;
  display: flex;
  align-items: center;
  justify-content: center;
  gap: 0.5rem;
  padding: 0.25rem;
  background: ${({ theme }) => theme.color.primary};
  color: ${({ theme }) => theme.color.primaryText};
  cursor: pointer;
  opacity: 0;
  transition: opacity 0.2s;
`;

/**
 * `fit-content` shrinks the wrapper to the image, so that the bar follows the image's width and
 * not the message's.
 */
const StyledImage = styled.div`
  position: relative;
  width: fit-content;
  max-width: 100%;
  margin: 0.25rem 0;
  &:hover .open-image {
    opacity: 1;
  }
`;
