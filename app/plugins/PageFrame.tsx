import styled from 'app/theme/styled';

/** An iframe with an external page that fills its pane. */
export const PageFrame = styled.iframe`
  display: block;
  width: 100%;
  height: 100%;
  border: none;
`;
