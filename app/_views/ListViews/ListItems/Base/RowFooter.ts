import styled from 'app/theme/styled';

/** The bar at the bottom of a row's card. */
export const RowFooter = styled.div`
  display: flex;
  align-items: center;
  box-sizing: border-box;
  min-height: 2.5rem;
  padding-inline-end: 0.75rem;
  border-radius: 0 0 0.375rem 0.375rem;
  background: ${({ theme }) => theme.color.neutral[50]};
  /* In dark mode, the bar has the page's color and would be invisible without an outline. */
  box-shadow: inset 0 0 0 1px ${({ theme }) => theme.color.neutral[100]};
`;
