import { css } from '@emotion/react';
import { bareButton } from 'app/theme/bareButton';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import dayjs from 'dayjs';

interface DayNumberProps {
  date: Date;
  isSelected?: boolean;
  /** Belongs to the month before or after. */
  isFaded?: boolean;
  onClick: (date: Date) => void;
}

/** A day to choose; today stands out. */
export function DayNumber({ date, isSelected = false, isFaded = false, onClick }: DayNumberProps) {
  const isToday = dayjs().isSame(date, 'day');
  return (
    <StyledNumber
      type="button"
      look={{ isSelected, isFaded, isToday }}
      aria-label={dayjs(date).format('dddd, D MMMM YYYY')}
      aria-current={isToday ? 'date' : undefined}
      aria-pressed={isSelected || undefined}
      onClick={() => onClick(date)}
    >
      {date.getDate()}
    </StyledNumber>
  );
}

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
  ${({ theme: { color }, look: { isSelected, isFaded, isToday } }) => css`
    background: ${isSelected ? color.primary : 'none'};
    color: ${isSelected ? color.primaryText : isToday ? color.accentText : isFaded ? color.fadedText : color.neutral[600]};
    font-weight: ${isToday ? 'bold' : isFaded ? 'normal' : 600};
    text-decoration: ${isToday ? 'underline' : 'none'};
    text-underline-offset: 0.25rem;
  `}
`;
