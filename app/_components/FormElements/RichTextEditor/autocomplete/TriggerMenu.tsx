/*
 * Draws the suggestions as a listbox beside the anchor while the focus stays in the text. The
 * parent owns the active index: the mouse asks for another one through `onPoint`, a click reports
 * its item through `onPick`, and the new index comes back as a prop. An effect then scrolls to
 * that item and names it in the text's `aria-activedescendant`.
 */
import 'app/theme/kitTheme';
import Popper from '@mui/material/Popper';
import { bareButton } from 'app/theme/bareButton';
import styled from 'app/theme/styled';
import { useEffect, useId, useRef } from 'react';
import type { Suggestion } from './Suggestion';

export interface TriggerMenuProps {
  suggestions: readonly Suggestion[];
  /** The index of the item that Enter picks. */
  index: number;
  /** The editable element. It keeps the focus, and refers screen readers to the active item. */
  textbox: HTMLElement;
  /**
   * Only needs to be measurable, so a text range serves as well as an element.
   */
  anchor: { getBoundingClientRect: () => DOMRect };
  onPoint: (index: number) => void;
  onPick: (index: number) => void;
}

/** The suggestion menu at the caret. */
export function TriggerMenu({ suggestions, index, textbox, anchor, onPoint, onPick }: TriggerMenuProps) {
  // Starts the id of each item: the third one ends in `2`. The effect builds the same string, so
  // both places must change together.
  const id = useId();
  const chosen = useRef<HTMLButtonElement>(null);
  useEffect(() => {
    chosen.current?.scrollIntoView({ block: 'nearest' });
    textbox.setAttribute('aria-activedescendant', `${id}${index}`);
    // Runs before each update and on unmounting, so the text never keeps a reference to a closed
    // menu.
    return () => textbox.removeAttribute('aria-activedescendant');
  }, [id, index, textbox]);
  return (
    <StyledPopper open anchorEl={anchor} placement="bottom-start" role="listbox" aria-label="Suggestions">
      {suggestions.map(({ key, entry }, at) => (
        <StyledEntry
          key={key}
          ref={at === index ? chosen : undefined}
          id={`${id}${at}`}
          type="button"
          role="option"
          aria-selected={at === index}
          tabIndex={-1}
          // Keeps the caret in the text.
          onMouseDown={(event) => event.preventDefault()}
          onMouseMove={() => onPoint(at)}
          onClick={() => onPick(at)}
        >
          {entry}
        </StyledEntry>
      ))}
    </StyledPopper>
  );
}

/**
 * A list higher than 15rem scrolls inside the menu, which is why the chosen item is scrolled into
 * view.
 */
const StyledPopper = styled(Popper)`
  z-index: 14000;
  box-sizing: border-box;
  max-width: min(20rem, 100vw);
  max-height: 15rem;
  padding: 0.4rem 0;
  border-radius: 6px;
  overflow: hidden auto;
  background: ${({ theme }) => theme.color.neutral[600]};
  box-shadow: ${({ theme }) => theme.shadow.big};
`;

const StyledEntry = styled.button`
  ${bareButton}
  display: block;
  width: 100%;
  min-height: 2rem;
  padding: 0.25rem 0.75rem;
  color: ${({ theme }) => theme.color.white};
  font: 0.875rem ${({ theme }) => theme.font.family};
  text-align: start;
  white-space: nowrap;
  &[aria-selected='true'] {
    background: ${({ theme }) => theme.color.neutral[500]};
  }
  .emoji {
    letter-spacing: 0.7rem;
  }
`;
