import { faUsers } from '@fortawesome/free-solid-svg-icons/faUsers';
import { Glyph } from 'app/_components/Icon/Glyph';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { formOf, type TaskRecord } from './taskRecord';

/** The assignee of a task, or the number of assignees if there are several. */
export function AssignedTo(task: TaskRecord) {
  const assignees = formOf(task).assigned_to?.value ?? [];
  if (assignees.length === 0) return null;
  return (
    <StyledAssignees>
      <Glyph icon={faUsers} />
      {assignees.length > 1 ? assignees.length : assignees[0]?.alias}
    </StyledAssignees>
  );
}

const StyledAssignees = styled(T6)`
  display: flex;
  align-items: center;
  gap: 0.25rem;
`;
