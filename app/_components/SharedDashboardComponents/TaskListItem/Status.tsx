/*
 * Shows the decoded done entry of a task's form in a chip. StatusMap selects this component only
 * for forms with that entry; the minimum height keeps an empty chip visible.
 */
import { decodeString } from 'app/_helpers/decodeString';
import styled from 'app/theme/styled';
import { T7 } from 'app/theme/typography';
import { formOf, type TaskRecord } from './taskRecord';

/** The status of a task that is completed once. */
export function Status(task: TaskRecord) {
  return <StyledChip>{decodeString(formOf(task).done?.value ?? '')}</StyledChip>;
}

const StyledChip = styled(T7)`
  min-height: 1rem;
  padding: 0.125rem 0.5rem;
  border-radius: 1rem;
  background: ${({ theme }) => theme.color.neutral[100]};
  &::first-letter {
    text-transform: uppercase;
  }
`;
