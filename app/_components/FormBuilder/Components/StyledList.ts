import styled from 'app/theme/styled';

/** A vertical list of cards. */
export const StyledList = styled.ul`
  display: flex;
  flex-direction: column;
  gap: 0.75rem;
  margin: 0;
  padding: 0;
  list-style: none;
`;
