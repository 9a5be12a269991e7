/*
 * Styles the column layout and the faded heading that the filters and the results share.
 */
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';

export const StyledView = styled.div`
  display: flex;
  flex-direction: column;
  padding-top: 0.75rem;
`;

export const StyledLabel = styled(T6)`
  margin: 0 0 0.5rem;
  color: ${({ theme }) => theme.color.fadedText};
`;
