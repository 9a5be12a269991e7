/*
 * Holds the shared player frame, whose iframe fills the width up to 36rem.
 */
import styled from 'app/theme/styled';

export const StyledPlayer = styled.div`
  max-width: 36rem;
  iframe {
    display: block;
    width: 100%;
    height: 325px;
    border: none;
  }
`;
