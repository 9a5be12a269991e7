/*
 * Draws a month as rows of weeks, with events as bars across the days they cover. The measured
 * height decides how many lanes a week has; layOutWeek then assigns the events to lanes and
 * counts, for each day, those left out. The day cells and the bars of a week share one row of a
 * CSS grid, where columns place a bar horizontally and its top margin places it vertically. The
 * height constants serve both the lane calculation and the styles, so these stay in step.
 */
import { css } from '@emotion/react';
import { decodeEntities } from 'app/_helpers/decodeEntities';
import { useElementSize } from 'app/_helpers/hooks/useElementSize';
import { bareButton } from 'app/theme/bareButton';
import { innerFocusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import dayjs from 'dayjs';
import { memo, useState } from 'react';
import type { CalendarEvent } from './CalendarEvent';
import { DayNumber } from './DayNumber';
import { dayAfter, daysOf, weeksOf } from './days';
import { layOutWeek } from './layOutWeek';

/**
 * The pixels that a DayNumber takes at a root font size of 16px: 1.75rem is 28, plus margins of 2
 * above and below.
 */
const NUMBER_HEIGHT = 32;
/**
 * The pixels from the top of one bar to the next. The bars are 2 pixels shorter, which leaves a
 * gap between them.
 */
const LANE_HEIGHT = 20;

interface MonthGridProps {
  day: Date;
  /** The current day's midnight, in milliseconds. */
  today: number;
  events: readonly CalendarEvent[];
  onEventClick: (event: CalendarEvent) => void;
  /**
   * Called by a day's number and by its count of left-out events.
   */
  onDayClick: (day: Date) => void;
}

/** A month with its events as bars, as many as fit. */
export const MonthGrid = memo(({ day, today, events, onEventClick, onDayClick }: MonthGridProps) => {
  const weeks = weeksOf(day);
  // Used until the height has been measured.
  const [lanes, setLanes] = useState(3);
  // With a height of 600 and 5 weeks, each week has 120 pixels; less 32 for the number, 88 remain,
  // enough for 4 lanes of 20. The minimum of 2 leaves one lane for a bar when the last one shows a
  // count, and it matches the minimum height of a week in the styles.
  const measure = useElementSize(({ height }) =>
    setLanes(Math.max(2, Math.floor((height / weeks.length - NUMBER_HEIGHT) / LANE_HEIGHT))),
  );
  // The weekday names are hidden from screen readers, since the label of each DayNumber already
  // includes the weekday.
  return (
    <StyledMonth>
      <StyledWeekdays aria-hidden>
        {daysOf(day, 'week').map((date) => (
          <span key={date.getDay()}>{dayjs(date).format('ddd')}</span>
        ))}
      </StyledWeekdays>
      <StyledWeeks ref={measure}>
        {weeks.map((firstDay) => (
          <Week
            key={firstDay.getTime()}
            {...{ firstDay, today, lanes, events, onEventClick, onDayClick }}
            month={day.getMonth()}
          />
        ))}
      </StyledWeeks>
    </StyledMonth>
  );
});

interface WeekProps extends Omit<MonthGridProps, 'day'> {
  firstDay: Date;
  /**
   * Counted from 0, as getMonth does. Days of other months are faded.
   */
  month: number;
  /**
   * Includes the lane that shows the count on days with too many events.
   */
  lanes: number;
}

function Week({ firstDay, today, month, lanes, events, onEventClick, onDayClick }: WeekProps) {
  // `more` has an entry for each of the seven days, even if it's 0, so the day cells are drawn by
  // mapping it.
  const { bars, more } = layOutWeek(events, firstDay, lanes);
  // Grid columns count from 1 and their end is exclusive: a bar from day 1 to day 2 gets "2 / 4",
  // and in lane 1 its top margin is 32 + 20 = 52. The count sits at the bottom of its cell, and
  // layOutWeek leaves the last lane free on such days, so no bar covers it.
  return (
    <div className="week">
      {more.map((leftOut, index) => {
        // Must be an exact midnight to equal `today`, even in a week when the clocks change.
        const date = dayAfter(firstDay, index);
        return (
          <div key={date.getTime()} className="day" style={{ gridColumn: index + 1 }}>
            <DayNumber
              time={date.getTime()}
              isToday={date.getTime() === today}
              isFaded={date.getMonth() !== month}
              onClick={onDayClick}
            />
            {leftOut > 0 && (
              <button
                type="button"
                className="more"
                aria-label={`+${leftOut}, ${dayjs(date).format('D MMMM')}`}
                onClick={() => onDayClick(date)}
              >
                +{leftOut}
              </button>
            )}
          </div>
        );
      })}
      {bars.map(({ event, from, to, lane }) => (
        <button
          key={event.id}
          type="button"
          className="event"
          title={decodeEntities(event.text)}
          style={{
            gridColumn: `${from + 1} / ${to + 2}`,
            marginTop: NUMBER_HEIGHT + lane * LANE_HEIGHT,
            borderColor: event.color,
          }}
          onClick={() => onEventClick(event)}
        >
          {decodeEntities(event.text)}
        </button>
      ))}
    </div>
  );
}

const StyledMonth = styled.div`
  display: flex;
  flex: 1;
  flex-direction: column;
`;

/**
 * Has the same seven equal columns as a week, so that the names line up with the days.
 */
const StyledWeekdays = styled.div`
  display: grid;
  grid-template-columns: repeat(7, 1fr);
  padding: 0.25rem 0;
  color: ${({ theme }) => theme.color.fadedText};
  font-weight: 600;
  font-size: 0.75rem;
  text-align: center;
`;

// Styles its descendants by class name: a busy month has hundreds of elements, which render faster without styled
// components.
const StyledWeeks = styled.div`
  display: flex;
  flex: 1;
  flex-direction: column;
  ${({ theme: { color, mediaBreakpoints } }) => css`
    .week {
      display: grid;
      flex: 1;
      grid-template-rows: 100%;
      grid-template-columns: repeat(7, minmax(0, 1fr));
      min-height: ${NUMBER_HEIGHT + 2 * LANE_HEIGHT}px;
      border-top: 1px solid ${color.neutral[200]};
    }
    .day {
      display: flex;
      flex-direction: column;
      grid-row: 1;
      align-items: center;
      justify-content: space-between;
      min-width: 0;
    }
    .more,
    .event {
      ${bareButton}
      overflow: hidden;
      border-radius: 0.25rem;
      color: ${color.neutral[600]};
      font-size: 0.75rem;
      white-space: nowrap;
      ${innerFocusRing}
    }
    .more {
      width: 100%;
      height: ${LANE_HEIGHT}px;
      font-weight: 600;
      text-align: center;
    }
    .event {
      grid-row: 1;
      box-sizing: border-box;
      height: ${LANE_HEIGHT - 2}px;
      margin-inline: 1px;
      padding: 0 0.25rem;
      border-inline-start: 0.25rem solid;
      background: ${color.neutral[100]};
      line-height: ${LANE_HEIGHT - 2}px;
      text-align: start;
      text-overflow: ellipsis;
    }
    .event:hover {
      background: ${color.neutral[200]};
    }
    @media ${mediaBreakpoints.mobile} {
      .event {
        padding: 0 0.125rem;
        border-inline-start-width: 0.125rem;
        font-size: 0.625rem;
        text-overflow: clip;
      }
    }
  `}
`;
