import { css } from '@emotion/react';
import { decodeEntities } from 'app/_helpers/decodeEntities';
import { useElementSize } from 'app/_helpers/hooks/useElementSize';
import { bareButton } from 'app/theme/bareButton';
import { innerFocusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import dayjs from 'dayjs';
import { useState } from 'react';
import type { CalendarEvent } from './CalendarEvent';
import { DayNumber } from './DayNumber';
import { dayAfter, weeksOf } from './days';
import { layOutWeek } from './layOutWeek';

const NUMBER_HEIGHT = 32;
const LANE_HEIGHT = 20;

interface MonthGridProps {
  day: Date;
  events: readonly CalendarEvent[];
  onEventClick: (event: CalendarEvent) => void;
  onDayClick: (day: Date) => void;
}

/** A month with its events as bars, as many as there is room for. */
export function MonthGrid({ day, events, onEventClick, onDayClick }: MonthGridProps) {
  const weeks = weeksOf(day);
  const [lanes, setLanes] = useState(3);
  const measure = useElementSize(({ height }) =>
    setLanes(Math.max(2, Math.floor((height / weeks.length - NUMBER_HEIGHT) / LANE_HEIGHT))),
  );
  return (
    <StyledMonth>
      <StyledWeekdays aria-hidden>
        {Array.from({ length: 7 }, (_, index) => (
          <span key={weeks[0] && dayAfter(weeks[0], index).getDay()}>
            {dayjs(weeks[0]).add(index, 'day').format('ddd')}
          </span>
        ))}
      </StyledWeekdays>
      <StyledWeeks ref={measure}>
        {weeks.map((firstDay) => {
          const { bars, more } = layOutWeek(events, firstDay, lanes);
          return (
            <StyledWeek key={firstDay.getTime()}>
              {more.map((leftOut, index) => {
                const date = dayAfter(firstDay, index);
                return (
                  <StyledDay key={date.getTime()} style={{ gridColumn: index + 1 }}>
                    <DayNumber
                      date={date}
                      isFaded={date.getMonth() !== day.getMonth()}
                      onClick={onDayClick}
                    />
                    {leftOut > 0 && (
                      <StyledMore
                        type="button"
                        aria-label={`+${leftOut}, ${dayjs(date).format('D MMMM')}`}
                        onClick={() => onDayClick(date)}
                      >
                        +{leftOut}
                      </StyledMore>
                    )}
                  </StyledDay>
                );
              })}
              {bars.map(({ event, from, to, lane }) => (
                <StyledBar
                  key={event.id}
                  type="button"
                  title={decodeEntities(event.text)}
                  style={{
                    gridColumn: `${from + 1} / ${to + 2}`,
                    marginTop: NUMBER_HEIGHT + lane * LANE_HEIGHT,
                    borderColor: event.color,
                  }}
                  onClick={() => onEventClick(event)}
                >
                  {decodeEntities(event.text)}
                </StyledBar>
              ))}
            </StyledWeek>
          );
        })}
      </StyledWeeks>
    </StyledMonth>
  );
}

const StyledMonth = styled.div`
  display: flex;
  flex: 1;
  flex-direction: column;
`;

const StyledWeekdays = styled.div`
  display: grid;
  grid-template-columns: repeat(7, 1fr);
  padding: 0.25rem 0;
  color: ${({ theme }) => theme.color.fadedText};
  font-weight: 600;
  font-size: 0.75rem;
  text-align: center;
`;

const StyledWeeks = styled.div`
  display: flex;
  flex: 1;
  flex-direction: column;
`;

const StyledWeek = styled.div`
  position: relative;
  display: grid;
  flex: 1;
  grid-template-rows: 100%;
  grid-template-columns: repeat(7, minmax(0, 1fr));
  min-height: ${NUMBER_HEIGHT + 2 * LANE_HEIGHT}px;
  border-top: 1px solid ${({ theme }) => theme.color.neutral[200]};
`;

const StyledDay = styled.div`
  display: flex;
  flex-direction: column;
  grid-row: 1;
  align-items: center;
  justify-content: space-between;
  min-width: 0;
`;

const StyledMore = styled.button`
  ${bareButton}
  width: 100%;
  height: ${LANE_HEIGHT}px;
  border-radius: 0.25rem;
  color: ${({ theme }) => theme.color.neutral[600]};
  font-weight: 600;
  font-size: 0.75rem;
  text-align: center;
  ${innerFocusRing}
`;

const StyledBar = styled.button`
  ${bareButton}
  grid-row: 1;
  box-sizing: border-box;
  height: ${LANE_HEIGHT - 2}px;
  margin-inline: 1px;
  padding: 0 0.25rem;
  overflow: hidden;
  border-inline-start: 0.25rem solid;
  border-radius: 0.25rem;
  font-size: 0.75rem;
  line-height: ${LANE_HEIGHT - 2}px;
  text-align: start;
  text-overflow: clip;
  white-space: nowrap;
  ${innerFocusRing}
  ${({ theme }) => css`
    background: ${theme.color.neutral[100]};
    color: ${theme.color.neutral[600]};
    &:hover {
      background: ${theme.color.neutral[200]};
    }
    @media ${theme.mediaBreakpoints.mobile} {
      padding: 0 0.125rem;
      border-inline-start-width: 0.125rem;
      font-size: 0.625rem;
    }
  `}
`;
