import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';

export const StyledView = styled.div`
  display: flex;
  flex-direction: column;
  /* At the end, the button that floats in the corner would lie over the last of them. */
  padding: 0.75rem 0 3.5rem;
`;

export const StyledLabel = styled(T6)`
  margin: 0 0 0.5rem;
  color: ${({ theme }) => theme.color.fadedText};
`;
