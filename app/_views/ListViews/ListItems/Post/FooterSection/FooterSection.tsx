import { RowFooter } from 'app/_views/ListViews/ListItems/Base/RowFooter';
import styled from 'app/theme/styled';
import type { ComponentType } from 'react';
import { getColorByStatus, getStatusIcon } from './PostFooterStatus';
import { Event } from './SectionByType/Event';
import { RealEstate } from './SectionByType/RealEstate';
import { Status } from './SectionByType/Status';
import { Task } from './SectionByType/Task';
import { StatusIcon } from './StatusIcon';

const typeMap: Partial<Record<string, ComponentType<{ status?: string }>>> = {
  training: Status,
  task: Task,
  ticketing: Status,
  help_desk: Status,
  event: Event,
  event_vo: Event,
  policy: Status,
  pocket_listing: RealEstate,
};

interface FooterSectionProps {
  /** The type of the post's form. */
  type: string;
  /** The server's additional data for posts of this type. */
  typeSpecificProps: unknown;
}

/** The bar below a post's row with its status for the member, such as "Completed". Types without a status have none. */
export function FooterSection({ type, typeSpecificProps }: FooterSectionProps) {
  const Section = typeMap[type];
  if (!Section) return null;
  const props = (typeSpecificProps ?? {}) as { status?: string };
  return (
    <StyledFooter status={props.status}>
      <StatusIcon status={props.status} />
      <Section {...props} />
    </StyledFooter>
  );
}

const StyledFooter = styled(RowFooter, { shouldForwardProp: (name) => name !== 'status' })<{
  status?: string;
}>`
  gap: 0.5rem;
  color: ${({ theme, status }) => getColorByStatus(theme, status)};
  font-weight: 600;
  font-size: 0.875rem;
  padding-inline-start: ${({ status }) => (getStatusIcon(status) ? 0 : '0.75rem')};
`;
