/*
 * Gives the sections of the room information the same heading and the same spacing.
 */
import styled from 'app/theme/styled';
import { T7 } from 'app/theme/typography';

export const StyledHeading = styled(T7)`
  display: block;
  margin: 0 0 0.25rem;
  color: ${({ theme }) => theme.color.fadedText};
  text-align: start;
`;

export const StyledSection = styled.section`
  margin-bottom: 1rem;
`;
