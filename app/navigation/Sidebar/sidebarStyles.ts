/*
 * Divides the sidebar into a search row of fixed height and a menu area that takes the rest.
 */
import { innerFocusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';

/** The column with the search field and the menu, which scrolls separately. */
export const StyledColumn = styled.div`
  display: flex;
  flex-direction: column;
  height: 100%;
  background: ${({ theme }) => theme.color.sidebar};
  color: ${({ theme }) => theme.color.white};
  button {
    ${innerFocusRing}
  }
`;

/**
 * Raised so that the menu area, which follows it, doesn't cover its shadow.
 */
export const StyledSearchRow = styled.div`
  position: relative;
  z-index: 1;
  display: flex;
  align-items: center;
  flex: none;
  height: 3.4rem;
  box-shadow: ${({ theme }) => theme.shadow.dark};
`;

/**
 * Without the zero minimum, a long menu would stretch this area beyond the column.
 */
export const StyledMenuArea = styled.div`
  flex: 1;
  min-height: 0;
  padding-top: 0.25rem;
`;
