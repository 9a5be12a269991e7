/*
 * Lists events under a heading for each day that has some. Each day is looked up separately with
 * eventsIn, so an event that spans several days appears under all of the listed days it touches,
 * and timeOn gives the times that belong to each one. EventCalendar finds a day's section by the
 * midnight in its data-day attribute.
 */
import { css } from '@emotion/react';
import { NoItemsInList } from 'app/_components/NoItemsInList';
import { decodeEntities } from 'app/_helpers/decodeEntities';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { bareButton } from 'app/theme/bareButton';
import { innerFocusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { T5, T6 } from 'app/theme/typography';
import dayjs from 'dayjs';
import { type CalendarEvent, eventsIn, timeOn } from './CalendarEvent';

interface EventListProps {
  days: readonly Date[];
  events: readonly CalendarEvent[];
  /** False while loading or after an error, when an empty list doesn't mean that there are no events. */
  isKnown: boolean;
  onEventClick: (event: CalendarEvent) => void;
}

/** The events of a number of days, grouped by day. */
export function EventList({ days, events, isKnown, onEventClick }: EventListProps) {
  // For example, an event from 8 PM on March 3 to 9 AM on March 5 is listed three times: as "8:00
  // PM –", as all day, and as "– 9:00 AM".
  const filled = days
    .map((day) => ({ day, itsEvents: eventsIn(events, day, 1) }))
    .filter(({ itsEvents }) => itsEvents.length > 0);
  // React renders false as nothing, so the list stays blank until it's known to be empty.
  if (filled.length === 0) return isKnown && <NoItemsInList labelId="no_events" />;
  return filled.map(({ day, itsEvents }) => (
    <section key={day.getTime()} data-day={day.getTime()}>
      <StyledDate as="h2">{dayjs(day).format('dddd, D MMMM')}</StyledDate>
      {itsEvents.map((event) => (
        <StyledEvent key={event.id} type="button" onClick={() => onEventClick(event)}>
          <StyledMark style={{ background: event.color }} />
          <StyledText>
            <T5>{decodeEntities(event.text)}</T5>
            <T6>{event.room?.name}</T6>
          </StyledText>
          <StyledTime>{timeOn(day, event) ?? <Translate id="all_day" />}</StyledTime>
        </StyledEvent>
      ))}
    </section>
  ));
}

/**
 * Sticks to the top while its section scrolls by. It needs a background, or the events would show
 * through.
 */
const StyledDate = styled(T5)`
  position: sticky;
  top: 0;
  margin: 0;
  padding: 0.5rem 0;
  background: ${({ theme }) => theme.color.white};
`;

const StyledEvent = styled.button`
  ${bareButton}
  display: flex;
  gap: 0.5rem;
  width: 100%;
  margin-bottom: 0.25rem;
  padding: 0.5rem;
  border-radius: 0.375rem;
  text-align: start;
  ${innerFocusRing}
  ${({ theme }) => css`
    background: ${theme.color.neutral[50]};
    &:hover {
      background: ${theme.color.neutral[100]};
    }
  `}
`;

const StyledMark = styled.span`
  flex: none;
  width: 0.25rem;
  border-radius: 0.125rem;
`;

/**
 * May become narrower than its longest word, which then breaks instead of pushing the time out of
 * the row.
 */
const StyledText = styled.span`
  display: flex;
  flex: 1;
  flex-direction: column;
  gap: 0.25rem;
  min-width: 0;
  overflow-wrap: anywhere;
`;

const StyledTime = styled(T6)`
  flex: none;
`;
