/*
 * Fills the footer bar of a task with its status and, if there is one, its due date.
 */
import { useFormatTimestamp } from 'app/_helpers/hooks/useFormatTimestamp';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { Pill } from './Pill';
import { Status } from './Status';

export function Task({ status, dueDate }: { status?: string; dueDate?: number }) {
  // Without a formatted date the pill is left out. The year isn't part of the format.
  const date = useFormatTimestamp(dueDate, 'MMMM D');
  return (
    <>
      <Status status={status} />
      {date && (
        <Pill>
          <Translate id="due_date" extraProps={{ date }} />
        </Pill>
      )}
    </>
  );
}
