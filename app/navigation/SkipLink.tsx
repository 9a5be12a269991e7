/*
 * Renders a button that is invisible until it has focus and then moves the focus to the element
 * with MAIN_ID. If there is no such element, a click does nothing.
 */
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { MAIN_ID } from './MainContainer';

/** The first element in the tab order: skips the header and the menu. */
export function SkipLink() {
  return (
    <StyledSkipLink type="button" onClick={() => document.getElementById(MAIN_ID)?.focus()}>
      <T6>
        <Translate id="skip_to_content" />
      </T6>
    </StyledSkipLink>
  );
}

/**
 * Hidden by opacity because `display: none` would take it out of the tab order, and it could never
 * appear. While invisible, it lets clicks through.
 */
const StyledSkipLink = styled.button`
  position: fixed;
  top: 0.5rem;
  left: 0.5rem;
  z-index: 1260;
  height: 2.375rem;
  padding: 0 1rem;
  border: none;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.big};
  color: ${({ theme }) => theme.color.neutral[600]};
  &:not(:focus) {
    opacity: 0;
    pointer-events: none;
  }
`;
