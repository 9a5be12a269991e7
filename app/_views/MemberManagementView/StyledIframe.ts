import styled from 'app/theme/styled';

/** A page of the plug-in server that fills a panel. */
export const StyledIframe = styled.iframe`
  display: block;
  width: 100%;
  height: 100%;
  border: none;
`;
