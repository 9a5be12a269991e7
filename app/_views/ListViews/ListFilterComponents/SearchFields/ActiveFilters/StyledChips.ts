/*
 * Lays out filter chips in a row that wraps.
 */
import styled from 'app/theme/styled';

export const StyledChips = styled.div`
  display: flex;
  flex-wrap: wrap;
  gap: 0.25rem;
  min-width: 0;
`;
