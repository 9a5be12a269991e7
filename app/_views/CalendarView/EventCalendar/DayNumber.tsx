import { css } from '@emotion/react';
import { bareButton } from 'app/theme/bareButton';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import dayjs from 'dayjs';
import { memo } from 'react';

interface DayNumberProps {
  /** The day's midnight, in milliseconds. */
  time: number;
  isToday: boolean;
  isSelected?: boolean;
  /** Whether the day belongs to the previous or next month. */
  isFaded?: boolean;
  onClick: (date: Date) => void;
}

/** A day's number as a button. The current day is highlighted. */
export const DayNumber = memo(
  ({ time, isToday, isSelected = false, isFaded = false, onClick }: DayNumberProps) => {
    const date = new Date(time);
    return (
      <StyledNumber
        type="button"
        look={{ isFaded, isSelected, isToday }}
        aria-label={dayjs(date).format('dddd, D MMMM YYYY')}
        aria-current={isToday ? 'date' : undefined}
        aria-pressed={isSelected || undefined}
        onClick={() => onClick(date)}
      >
        {date.getDate()}
      </StyledNumber>
    );
  },
);

const StyledNumber = styled('button', { shouldForwardProp: (name) => name !== 'look' })<{
  look: Record<'isFaded' | 'isSelected' | 'isToday', boolean>;
}>`
  ${bareButton}
  width: 1.75rem;
  height: 1.75rem;
  margin: 2px 0;
  border-radius: 50%;
  font-weight: 600;
  font-size: 0.875rem;
  text-align: center;
  ${focusRing}
  ${({ theme: { color }, look: { isFaded, isSelected, isToday } }) => css`
    color: ${isToday ? color.accentText : isFaded ? color.fadedText : color.neutral[600]};
    font-weight: ${isToday ? 'bold' : isFaded ? 'normal' : 600};
    text-decoration: ${isToday ? 'underline' : 'none'};
    text-underline-offset: 0.25rem;
    ${isSelected && css({ background: color.primary, color: color.primaryText })}
  `}
`;
