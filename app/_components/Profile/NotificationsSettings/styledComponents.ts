/*
 * Table styles for the notification settings, used by header and rows alike so that their columns
 * line up.
 */
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';

export const StyledTable = styled.table`
  width: 100%;
  margin-bottom: 0.5rem;
  border-collapse: collapse;
`;

export const StyledCell = styled(T6)`
  width: 3.5rem;
  height: 2.5rem;
  padding: 0 0.25rem;
  text-align: center;
  &:first-of-type {
    width: auto;
    text-align: start;
  }
`;
