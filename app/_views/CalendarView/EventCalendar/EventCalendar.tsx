/*
 * Draws one page of a calendar: a header with arrows, then a month grid or a strip of weekdays,
 * then a list, as the view asks. The page isn't state here: controls compute a date and pass it to
 * onPageChange, and the page turns once the parent passes another `day`. The only state is the
 * current midnight, with which the grid and the strip compare their days. Clicking a day in the
 * strip also scrolls the list to the section that EventList has marked with the same midnight.
 */
import { faChevronLeft } from '@fortawesome/free-solid-svg-icons/faChevronLeft';
import { faChevronRight } from '@fortawesome/free-solid-svg-icons/faChevronRight';
import { Button } from 'app/_components/FormElements';
import { Icon } from 'app/_components/Icon';
import { useInterval } from 'app/_helpers/hooks/useInterval';
import { Translate, useTranslation } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T4 } from 'app/theme/typography';
import dayjs from 'dayjs';
import { memo, useRef, useState } from 'react';
import type { CalendarEvent } from './CalendarEvent';
import { DayNumber } from './DayNumber';
import { dayAfter, daysBetween, daysOf, type PageType, turnPage } from './days';
import { EventList } from './EventList';
import { MonthGrid } from './MonthGrid';

/** What a calendar shows: a grid of days, a list of events, or the grid above the list. */
export interface CalendarViewOptions {
  calendar?: { type: 'month' | 'week' };
  eventList?: { type: PageType };
}

interface EventCalendarProps {
  view: CalendarViewOptions;
  /** Any day of the current page. */
  day: Date;
  /**
   * May include events outside the page, since the grid and the list each pick the ones for their
   * own days.
   */
  events: readonly CalendarEvent[];
  /** Whether all events of the page have loaded. */
  isKnown: boolean;
  /**
   * The arrows pass the first day of the new page, but the today button passes the current time
   * and the strip passes the clicked day, so a receiver must accept any moment.
   */
  onPageChange: (firstDay: Date) => void;
  onDayClick: (day: Date) => void;
  onEventClick: (event: CalendarEvent) => void;
}

/**
 * Formatted from `day` itself, so a week that spans two months gets the name of the month that
 * `day` is in.
 */
const TITLES: Record<PageType, string> = { day: 'ddd, D MMMM YYYY', week: 'MMMM YYYY', month: 'MMMM YYYY' };

const MINUTE = 60_000;
const startOfToday = () => dayAfter(new Date()).getTime();

/** One page of a calendar, with buttons for the previous and next ones. */
export const EventCalendar = memo(
  ({ view, day, events, isKnown, onPageChange, onDayClick, onEventClick }: EventCalendarProps) => {
    const { translate } = useTranslation();
    // Decides how far the arrows turn and how the title is written. A view with only a monthly
    // list therefore turns by whole months.
    const type = view.calendar?.type ?? view.eventList?.type ?? 'month';
    // Updated by a timer, since the page may stay open overnight.
    const [today, setToday] = useState(startOfToday);
    // Until midnight passes, this sets the same number again, which React ignores. A Date would be
    // a new object each minute and cause a render every time.
    useInterval(() => setToday(startOfToday()), MINUTE);
    // Undefined for a view without a list, which then isn't rendered.
    const listedDays = view.eventList && daysOf(day, view.eventList.type);
    const list = useRef<HTMLDivElement>(null);
    // The strip and the list show the same week, so the section to scroll to is already rendered.
    // The list's key stays the same within a week, so it isn't recreated and keeps its scroll
    // position. A day without events has no section, and nothing scrolls.
    const showDay = (date: Date) => {
      onPageChange(date);
      list.current?.querySelector(`[data-day="${date.getTime()}"]`)?.scrollIntoView({ block: 'start' });
    };
    return (
      <StyledCalendar>
        <StyledHeader>
          <StyledArrow
            icon={faChevronLeft}
            label={translate('previous_page')}
            onClick={() => onPageChange(turnPage(day, type, -1))}
          />
          <StyledTitle as="h1" aria-live="polite">
            {dayjs(day).format(TITLES[type])}
          </StyledTitle>
          <Button
            tertiary
            width="auto"
            text={<Translate id="today" />}
            onClick={() => onPageChange(new Date())}
          />
          <StyledArrow
            icon={faChevronRight}
            label={translate('next_page')}
            onClick={() => onPageChange(turnPage(day, type, 1))}
          />
        </StyledHeader>
        {view.calendar?.type === 'month' && (
          <MonthGrid {...{ day, today, events, onEventClick, onDayClick }} />
        )}
        {view.calendar?.type === 'week' && (
          <StyledStrip>
            {daysOf(day, 'week').map((date) => (
              <StyledWeekday key={date.getTime()}>
                {dayjs(date).format('ddd')}
                <DayNumber
                  time={date.getTime()}
                  isToday={date.getTime() === today}
                  isSelected={daysBetween(date, day) === 0}
                  onClick={showDay}
                />
              </StyledWeekday>
            ))}
          </StyledStrip>
        )}
        {listedDays && (
          // Keyed by the first day, so that each page starts scrolled to the top.
          <StyledList key={listedDays[0]?.getTime()} ref={list}>
            <EventList days={listedDays} {...{ events, isKnown, onEventClick }} />
          </StyledList>
        )}
      </StyledCalendar>
    );
  },
);

/**
 * The zero minimum height lets this shrink below its content as a flex item, so that a long list
 * scrolls inside StyledList instead of stretching the calendar.
 */
const StyledCalendar = styled.div`
  display: flex;
  flex: 1;
  flex-direction: column;
  min-height: 0;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.light};
`;

const StyledHeader = styled.div`
  display: flex;
  align-items: center;
  padding: 0.25rem;
`;

const StyledArrow = styled(Icon)`
  color: ${({ theme }) => theme.color.accentText};
`;

const StyledTitle = styled(T4)`
  flex: 1;
  margin: 0 0.25rem;
`;

const StyledStrip = styled.div`
  display: grid;
  grid-template-columns: repeat(7, 1fr);
  padding-bottom: 0.25rem;
  border-bottom: 1px solid ${({ theme }) => theme.color.neutral[200]};
`;

const StyledWeekday = styled.div`
  display: flex;
  flex-direction: column;
  align-items: center;
  color: ${({ theme }) => theme.color.fadedText};
  font-weight: 600;
  font-size: 0.75rem;
`;

const StyledList = styled.div`
  flex: 1;
  padding: 0 0.75rem 0.75rem;
  overflow-y: auto;
`;
