/*
 * Lays out the ticket counts by status, urgency, category and assignee under one heading, with a
 * hint that an item starts a search.
 */
import { faCircleInfo } from '@fortawesome/free-solid-svg-icons/faCircleInfo';
import { Section, StyledLabel } from 'app/_views/RoomViews/DashbboardPages/Pages/shared';
import { Notice } from 'app/_views/RoomViews/DashbboardPages/Pages/shared/Notice';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { Assignees } from './Assignees';
import { Category, Status, Urgency } from './counts';

/** The number of tickets of each kind. */
export function TicketCount() {
  // Passes no data down: the counts read the help desk context themselves, and one without entries
  // renders nothing. If only one of the pair is left, it grows to the full width.
  return (
    <Section>
      <StyledLabel id="ticket_count" />
      <Notice icon={faCircleInfo}>
        <Translate id="tap_item_to_initiate_search" />
      </Notice>
      <StyledCounts>
        <StyledPair>
          <Status />
          <Urgency />
        </StyledPair>
        <Category />
        <Assignees />
      </StyledCounts>
    </Section>
  );
}

/**
 * The gap separates the blocks, so they need no margins of their own.
 */
const StyledCounts = styled.div`
  display: flex;
  flex-direction: column;
  gap: 1.5rem;
  padding-top: 1.5rem;
`;

/** Side by side on wide screens. */
const StyledPair = styled.div`
  display: flex;
  flex-wrap: wrap;
  gap: 1.5rem 1rem;
  & > * {
    flex: 1 1 12rem;
  }
`;
