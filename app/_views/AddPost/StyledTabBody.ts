import styled from 'app/theme/styled';

/** What stands below the tabs of the composer. */
export const StyledTabBody = styled.div`
  padding: 1rem;
`;
