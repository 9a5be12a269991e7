import styled from 'app/theme/styled';

/** An outside page that fills the pane in which it stands. */
export const PageFrame = styled.iframe`
  display: block;
  width: 100%;
  height: 100%;
  border: none;
`;
