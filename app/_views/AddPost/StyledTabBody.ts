import styled from 'app/theme/styled';

/** The content below the composer's tabs. */
export const StyledTabBody = styled.div`
  padding: 1rem;
`;
