/*
 * Shows the keyword in a chip that is a button only if a click handler is given. Read-only lists
 * and the clickable `KeywordChip` thus share one appearance.
 */
import { faMagnifyingGlass } from '@fortawesome/free-solid-svg-icons/faMagnifyingGlass';
import { Glyph } from 'app/_components/Icon/Glyph';
import { bareButton } from 'app/theme/bareButton';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { readFilterValue } from './readFilterValue';
import { StyledChip } from './StyledChip';

/** A chip with the keyword of a search. */
export function KeywordBase({ keyword = '', onClick }: { keyword?: string; onClick?: () => void }) {
  const chip = (
    <StyledChip>
      <Glyph icon={faMagnifyingGlass} />
      {readFilterValue(keyword)}
    </StyledChip>
  );
  // Without a handler, the plain chip is returned, so keyboard users don't stop at a control that
  // does nothing.
  if (!onClick) return chip;
  return (
    <StyledButton type="button" onClick={onClick}>
      {chip}
    </StyledButton>
  );
}

const StyledButton = styled.button`
  ${bareButton}
  max-width: 100%;
  border-radius: 0.375rem;
  ${focusRing}
`;
