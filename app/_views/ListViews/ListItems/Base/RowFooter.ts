import styled from 'app/theme/styled';

/** The strip at the lower end of a row's card. */
export const RowFooter = styled.div`
  display: flex;
  align-items: center;
  box-sizing: border-box;
  min-height: 2.5rem;
  padding-inline-end: 0.75rem;
  border-radius: 0 0 0.375rem 0.375rem;
  background: ${({ theme }) => theme.color.neutral[50]};
  /* In dark mode it would be lost in the page, whose colour it has. */
  box-shadow: inset 0 0 0 1px ${({ theme }) => theme.color.neutral[100]};
`;
