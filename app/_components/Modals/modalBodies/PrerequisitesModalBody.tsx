import { faFileLines } from '@fortawesome/free-solid-svg-icons/faFileLines';
import { Button } from 'app/_components/FormElements';
import { Icon } from 'app/_components/Icon';
import styled from 'app/theme/styled';
import { T5, T6 } from 'app/theme/typography';
import { StyledActions } from './StyledActions';

interface PrerequisitesModalBodyProps {
  prerequisites: readonly { prereq_id: number; alt_post_id: string; completed: boolean }[];
  closeModal: () => void;
}

/** The posts to complete first, and how far the reader is. */
export function PrerequisitesModalBody({ prerequisites, closeModal }: PrerequisitesModalBodyProps) {
  return (
    <>
      {prerequisites.map(({ prereq_id, alt_post_id, completed }) => (
        <StyledRow key={prereq_id}>
          <StyledIcon icon={faFileLines} />
          <T5>{alt_post_id}</T5>
          <StyledStatus>{completed ? 'Completed' : 'Incomplete'}</StyledStatus>
        </StyledRow>
      ))}
      <StyledActions>
        <Button width="auto" text="Close" onClick={closeModal} />
      </StyledActions>
    </>
  );
}

export default PrerequisitesModalBody;

const StyledRow = styled.div`
  display: flex;
  align-items: center;
  min-width: min(20rem, 75vw);
`;

const StyledIcon = styled(Icon)`
  color: ${({ theme }) => theme.color.accentText};
`;

const StyledStatus = styled(T6)`
  margin-inline-start: auto;
`;
