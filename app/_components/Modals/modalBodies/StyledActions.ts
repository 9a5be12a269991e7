import styled from 'app/theme/styled';

/** The row of buttons at the end of a dialog. */
export const StyledActions = styled.div`
  display: flex;
  flex-wrap: wrap;
  justify-content: flex-end;
  gap: 0.5rem;
  margin-top: 0.5rem;
`;
