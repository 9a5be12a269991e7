import styled from 'app/theme/styled';

/** Limits the line length for readability. */
export const MaxWidthContainer = styled.div`
  box-sizing: border-box;
  width: 100%;
  max-width: 37.5rem;
  margin: 0 auto;
`;
