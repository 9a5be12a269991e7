import styled from 'app/theme/styled';

/** The content of a dialog that shows a whole page. */
export const StyledBorderLessContainer = styled.div`
  box-sizing: border-box;
  width: 25rem;
  max-width: 100%;
  max-height: calc(100vh - 15rem);
  border-radius: 0.375rem;
  overflow: hidden auto;
`;
