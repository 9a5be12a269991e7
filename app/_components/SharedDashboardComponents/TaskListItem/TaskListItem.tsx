/*
 * Renders a task as a clickable row with its location, title, progress, due date, priority and
 * assignees. The details come from the post's form through formOf, which gives an empty object if
 * there is no form, so each entry is read as optional. The same record is spread into the progress
 * and assignee components, which take its fields as their props.
 */
import { ModalType, useModal } from 'app/_components/Modals';
import { decodeEntities } from 'app/_helpers/decodeEntities';
import { decodeString } from 'app/_helpers/decodeString';
import { useFormatTimestamp } from 'app/_helpers/hooks/useFormatTimestamp';
import { GenericLinkBase } from 'app/_views/ListViews/ListItems/Base/GenericLinkBase';
import styled from 'app/theme/styled';
import { T4, T6, T7 } from 'app/theme/typography';
import { startCase } from 'es-toolkit/string';
import { AssignedTo } from './AssignedTo';
import { kindOf, StatusMap } from './StatusMap';
import { formOf, type TaskRecord } from './taskRecord';

/** A task in a dashboard. A click opens it in a dialog. */
export function TaskListItem(task: TaskRecord) {
  const { id, content, room, folder } = task;
  const { openModal } = useModal();
  const { due_date, priority } = formOf(task);
  // The seconds may arrive as a string, so they are converted first. The hook runs for each task,
  // and a missing date reaches it as NaN.
  const dueDate = useFormatTimestamp(Number(due_date?.value), 'MM/DD/YYYY');
  // A form with a done entry gets the status chip, any other form the progress bar, and so does a
  // task without a form. The capital letter is needed for JSX to treat the variable as a
  // component.
  const Status = StatusMap[kindOf(task)];
  return (
    <GenericLinkBase
      padded
      onClick={() => openModal(ModalType.viewPost, { noPadding: true }, { postId: id })}
    >
      <StyledTask>
        <StyledPath>{`${room?.name ?? ''} > ${folder?.name ?? ''}`}</StyledPath>
        <StyledTitle>{decodeEntities(content?.title)}</StyledTitle>
        <Status {...task} />
        <StyledFacts>
          <T6>{dueDate}</T6>
          <T6>{startCase(decodeString(priority?.value ?? ''))}</T6>
          <AssignedTo {...task} />
        </StyledFacts>
      </StyledTask>
    </GenericLinkBase>
  );
}

const StyledTask = styled.span`
  display: flex;
  flex: 1;
  flex-direction: column;
  align-items: flex-start;
  gap: 0.25rem;
  min-width: 0;
  padding: 0.5rem 0.25rem;
  text-align: start;
`;

const StyledPath = styled(T7)`
  color: ${({ theme }) => theme.color.fadedText};
`;

/**
 * Takes the text direction from the title itself, not from the language of the page.
 */
const StyledTitle = styled(T4)`
  overflow-wrap: anywhere;
  unicode-bidi: plaintext;
`;

const StyledFacts = styled.span`
  display: flex;
  justify-content: space-between;
  gap: 0.5rem;
  width: 100%;
`;
