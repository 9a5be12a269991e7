import { fadeIn } from 'app/theme/fadeIn';
import styled from 'app/theme/styled';

/** Fields that are shown only for some values of another field. */
export const StyledFields = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  animation: ${fadeIn} 350ms;
`;

export const StyledRow = styled.div`
  display: flex;
  flex-wrap: wrap;
  align-items: flex-end;
  gap: 0.5rem;
  > * {
    flex: 1 1 10rem;
  }
`;
