import styled from 'app/theme/styled';

/** What stands below the tabs of the composer. */
export const StyledTabBody = styled.div`
  /* Below, a toast has room. */
  padding: 1rem 1rem 5rem;
`;
