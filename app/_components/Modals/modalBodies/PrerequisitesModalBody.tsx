/*
 * Lists the prerequisite posts, each with its custom id and whether it's completed, above a button
 * that closes the dialog. The progress comes from the props, and nothing is fetched or changed
 * here.
 */
import { faFileLines } from '@fortawesome/free-solid-svg-icons/faFileLines';
import { Button } from 'app/_components/FormElements';
import { Icon } from 'app/_components/Icon';
import styled from 'app/theme/styled';
import { T5, T6 } from 'app/theme/typography';
import { StyledActions } from './StyledActions';

interface PrerequisiteProps {
  /** The custom id of the post to complete. */
  alt_post_id: string;
  /**
   * A missing value counts as incomplete.
   */
  completed?: boolean;
}

interface PrerequisitesModalBodyProps {
  /**
   * The prereq_id serves only as the React key and must be unique in the list.
   */
  prerequisites: readonly (PrerequisiteProps & { prereq_id: number })[];
  closeModal: () => void;
}

/** The posts that have to be completed first, with the reader's progress. */
export default function PrerequisitesModalBody({ prerequisites, closeModal }: PrerequisitesModalBodyProps) {
  return (
    <>
      <StyledList>
        {prerequisites.map(({ prereq_id, ...prerequisite }) => (
          <Prerequisite key={prereq_id} {...prerequisite} />
        ))}
      </StyledList>
      <StyledActions>
        <Button width="auto" text="Close" onClick={closeModal} />
      </StyledActions>
    </>
  );
}

function Prerequisite({ alt_post_id, completed = false }: PrerequisiteProps) {
  return (
    <StyledRow>
      <StyledIcon icon={faFileLines} />
      <div>
        <T5 as="div">{alt_post_id}</T5>
        <T6 as="div">{completed ? 'Completed' : 'Incomplete'}</T6>
      </div>
    </StyledRow>
  );
}

/**
 * The minimum width gives way on narrow screens: at 320px, 75vw is 240px, which is less than 20rem
 * (320px at the usual font size).
 */
const StyledList = styled.ul`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  min-width: min(20rem, 75vw);
  margin: 0;
  padding: 0;
  list-style: none;
`;

/**
 * A long id without spaces breaks anywhere instead of widening the row.
 */
const StyledRow = styled.li`
  display: flex;
  align-items: center;
  overflow-wrap: anywhere;
`;

const StyledIcon = styled(Icon)`
  color: ${({ theme }) => theme.color.accentText};
`;
