/*
 * Draws a button on the top right corner of its positioned parent. The parent holds isExpanded and
 * switches it in onClick; each click also scrolls the page to its end after a delay.
 */
import { faCompress } from '@fortawesome/free-solid-svg-icons/faCompress';
import { faExpand } from '@fortawesome/free-solid-svg-icons/faExpand';
import { Glyph } from 'app/_components/Icon/Glyph';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';

const SCROLL_DELAY = 1000;

interface ExpandIconProps {
  isExpanded: boolean;
  onClick: () => void;
}

/** Makes the editor larger or smaller. */
export function ExpandIcon({ isExpanded, onClick }: ExpandIconProps) {
  const toggle = () => {
    onClick();
    // The height is read when the timer fires, not at the click, so it includes the size the
    // editor has by then. This happens on collapsing, too.
    window.setTimeout(() => window.scrollTo(0, document.documentElement.scrollHeight), SCROLL_DELAY);
  };
  return (
    <StyledButton
      type="button"
      aria-label={isExpanded ? 'Collapse' : 'Expand'}
      aria-expanded={isExpanded}
      // Keeps the caret in the text.
      onMouseDown={(event) => event.preventDefault()}
      onClick={toggle}
    >
      <Glyph icon={isExpanded ? faCompress : faExpand} />
    </StyledButton>
  );
}

/**
 * The offsets of -0.5rem let a third of the 1.5rem button stick out of the corner.
 */
const StyledButton = styled.button`
  position: absolute;
  top: -0.5rem;
  right: -0.5rem;
  z-index: 2;
  display: flex;
  align-items: center;
  justify-content: center;
  width: 1.5rem;
  height: 1.5rem;
  padding: 0;
  border: none;
  border-radius: 0.25rem;
  background: ${({ theme }) => theme.color.neutral[200]};
  color: ${({ theme }) => theme.color.neutral[600]};
  font-size: 0.75rem;
  cursor: pointer;
  ${focusRing}
`;
