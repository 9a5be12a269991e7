/*
 * Shows the status text, which takes the free width and ends in an ellipsis if too long.
 */
import styled from 'app/theme/styled';

export function Status({ status }: { status?: string }) {
  return <StyledStatus>{status}</StyledStatus>;
}

const StyledStatus = styled.span`
  flex: 1;
  overflow: hidden;
  text-overflow: ellipsis;
  white-space: nowrap;
`;
