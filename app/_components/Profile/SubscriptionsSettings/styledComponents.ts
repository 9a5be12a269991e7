/*
 * Styles the subscription sections: a column, its faded heading, and a relative box whose top
 * right corner can hold a remove button.
 */
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';

export const StyledContainer = styled.section`
  display: flex;
  flex-direction: column;
  margin-bottom: 0.5rem;
`;

export const StyledHeaderLabel = styled(T6)`
  margin: 0 0 0.25rem;
  color: ${({ theme }) => theme.color.fadedText};
`;

export const StyledRelativeContainer = styled.div`
  position: relative;
`;

/**
 * Needs a positioned ancestor such as StyledRelativeContainer, or it is placed against some box
 * further out.
 */
export const StyledRemoveButtonContainer = styled.div`
  position: absolute;
  top: 0;
  right: 0;
`;
