import { Loader } from 'app/_components/elements/NewLoader';
import styled from 'app/theme/styled';
import type { ReactNode } from 'react';

interface WorkScreenProps {
  isWaiting: boolean;
  children: ReactNode;
}

/** A legacy screen with an editor. The editor stays mounted while saving, since the save can fail. */
export const WorkScreen = ({ isWaiting, children }: WorkScreenProps) => (
  <StyledPage>
    {isWaiting && <Loader size={150} />}
    <StyledContent hidden={isWaiting}>{children}</StyledContent>
  </StyledPage>
);

const StyledPage = styled.div`
  height: 100%;
  background: ${({ theme }) => theme.color.neutral[50]};
  color: ${({ theme }) => theme.color.neutral[600]};
`;

const StyledContent = styled.div`
  display: flex;
  flex-direction: column;
  height: 100%;
  overflow: hidden;
  &[hidden] {
    display: none;
  }
`;
