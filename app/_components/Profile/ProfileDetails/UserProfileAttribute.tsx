/*
 * Renders a row with an icon, a label and a value. The caller either passes a finished component
 * or a raw value, which is then displayed according to the type of its form field. Types without a
 * case of their own are treated as plain text.
 */
import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { MessageHTMLContent } from 'app/_components/HTMLContent';
import { Icon } from 'app/_components/Icon';
import { readSavedEntries } from 'app/_components/Post/fieldTypes/DatasetSelect/savedEntries';
import { FileAttachmentsViewMode } from 'app/_components/Post/fieldTypes/FileAttachments/FileAttachmentsViewMode';
import { translateFileIntoFileItem } from 'app/_components/Post/fieldTypes/FileAttachments/FileItem';
import { readSavedMentions } from 'app/_components/Post/fieldTypes/Mention/savedMentions';
import styled from 'app/theme/styled';
import { T6, T7 } from 'app/theme/typography';
import type { ReactNode } from 'react';

interface UserProfileAttributeProps {
  icon: IconDefinition;
  label: ReactNode;
  /** The type of the form field. Not needed for text. */
  type?: string;
  value?: unknown;
  /** Replaces the value. */
  valueComponent?: ReactNode;
}

/** An attribute in a profile. If it throws, the others are still shown. */
export function UserProfileAttribute({
  icon,
  label,
  type,
  value,
  valueComponent,
}: UserProfileAttributeProps) {
  // Because of the ?? operator, Value steps in only when valueComponent is null or undefined.
  return (
    <ErrorBoundary>
      <StyledRow>
        <Icon icon={icon} />
        <StyledColumn>
          <T7>{label}</T7>
          <StyledValue as="div">{valueComponent ?? <Value type={type} value={value} />}</StyledValue>
        </StyledColumn>
      </StyledRow>
    </ErrorBoundary>
  );
}

/**
 * Has to be a component and not a function called above: its errors are then thrown below the
 * error boundary, which can't catch those of the component that renders it.
 */
function Value({ type, value }: Pick<UserProfileAttributeProps, 'type' | 'value'>) {
  switch (type) {
    case 'textarea':
      return <MessageHTMLContent textContent={String(value)} />;
    case 'mention':
      // Groups and members share one list and are told apart by the group_id key. The prefix keeps
      // their React keys distinct: group 7 gets "group-7", while member 7 gets 7.
      return readSavedMentions(value).map((entry) =>
        'group_id' in entry ? (
          <div key={`group-${entry.group_id}`}>{entry.group_name}</div>
        ) : (
          <div key={entry.user_id}>@{entry.alias}</div>
        ),
      );
    case 'dataset_select':
      // The value is also the React key, so it should occur only once in a field.
      return readSavedEntries(value).map((entry) => <div key={entry.value}>{entry.value}</div>);
    case 'atoms':
      return <FileAttachmentsViewMode fileItems={translateFileIntoFileItem(value)} />;
    default:
      if (typeof value === 'boolean') return null;
      // Objects and arrays get a fixed text, since String would turn a plain object into "[object
      // Object]". Numbers and strings are shown as they are, including 0.
      return typeof value === 'object' ? 'Profile Attribute not supported' : String(value);
  }
}

const StyledRow = styled.div`
  display: flex;
  margin-bottom: 0.5rem;
  color: ${({ theme }) => theme.color.neutral[600]};
`;

const StyledColumn = styled.div`
  display: flex;
  flex: 1;
  flex-direction: column;
  justify-content: center;
  min-width: 0;
`;

/**
 * With pre-line, line breaks in a value are kept, such as those that ProfileEmails puts between
 * addresses, while runs of spaces collapse into one.
 */
const StyledValue = styled(T6)`
  white-space: pre-line;
  overflow-wrap: anywhere;
`;
