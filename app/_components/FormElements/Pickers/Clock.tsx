/*
 * Wraps the MUI digital clock for use with plain `Date` objects, converting to dayjs and back. The
 * clock holds no time of its own, so the caller has to pass each chosen time back in.
 */
import 'app/theme/kitTheme';
import { css } from '@emotion/react';
import { AdapterDayjs } from '@mui/x-date-pickers/AdapterDayjs';
import { LocalizationProvider } from '@mui/x-date-pickers/LocalizationProvider';
import { MultiSectionDigitalClock } from '@mui/x-date-pickers/MultiSectionDigitalClock';
import { innerFocusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import dayjs from 'dayjs';

interface ClockProps {
  time: Date;
  /**
   * Runs on each change, so choosing an hour already reports a time before a minute is chosen.
   */
  onChoose: (time: Date) => void;
  /** Only restricts times on the same day. */
  startTime?: Date | null;
}

/** The hour and minute lists of a time field. They load when the first one opens. */
export default function Clock({ time, onChoose, startTime }: ClockProps) {
  // Seconds are cut from the start, so a start of 09:15:40 still allows 09:15:00. The comparison
  // includes the date: a start on Monday at 18:00 does not block Tuesday at 08:00.
  return (
    <LocalizationProvider dateAdapter={AdapterDayjs}>
      <StyledClock
        autoFocus
        value={dayjs(time)}
        onChange={(chosen) => chosen && onChoose(chosen.toDate())}
        minTime={startTime ? dayjs(startTime).startOf('minute') : undefined}
        disableIgnoringDatePartForTimeValidation
        timeSteps={{ minutes: 1 }}
      />
    </LocalizationProvider>
  );
}

/**
 * The `:is()` list matches any selected item, but takes the specificity of its strongest entry.
 * This keeps the selected colors above the hover rule.
 */
const StyledClock = styled(MultiSectionDigitalClock)`
  justify-content: center;
  border: none;
  & .MuiMultiSectionDigitalClockSection-root {
    flex: 1;
    border: none;
  }
  ${({ theme }) => css`
    & .MuiMultiSectionDigitalClockSection-item {
      width: auto;
      min-height: 2.5rem;
      color: ${theme.color.white};
      font: 600 0.875rem ${theme.font.family};
      &:hover {
        background: ${theme.color.neutral[500]};
      }
      &.Mui-selected:is(*, :hover, :focus-visible) {
        background: ${theme.color.white};
        color: ${theme.color.neutral[600]};
      }
      ${innerFocusRing}
    }
  `}
`;
