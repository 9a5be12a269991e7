/*
 * Wraps the MUI calendar for use with plain `Date` objects: they are converted to dayjs on the way
 * in and back on the way out. Selected days and the Today button both end in `onPick`. No
 * selection is stored here, so the caller has to pass the new date back.
 */
import 'app/theme/kitTheme';
import { css } from '@emotion/react';
import { AdapterDayjs } from '@mui/x-date-pickers/AdapterDayjs';
import { DateCalendar } from '@mui/x-date-pickers/DateCalendar';
import { LocalizationProvider } from '@mui/x-date-pickers/LocalizationProvider';
import type { DateView } from '@mui/x-date-pickers/models';
import { PickerDay, type PickerDayProps } from '@mui/x-date-pickers/PickerDay';
import { Button } from 'app/_components/FormElements/NewButton';
import styled from 'app/theme/styled';
import dayjs from 'dayjs';

interface CalendarProps {
  /**
   * Null shows a calendar without a selected day.
   */
  date: Date | null;
  onPick: (date: Date) => void;
  disableBefore?: Date | null;
  views?: readonly DateView[];
}

/** The calendar of a date field. Loads when the first one opens. */
export default function Calendar({ date, onPick, disableBefore, views }: CalendarProps) {
  // The limit is moved to midnight so that its own day stays available. With a limit of June 10 at
  // 15:30, June 10 is not before June 10 at 00:00 and can be selected, but June 9 cannot.
  const firstDay = disableBefore && dayjs(disableBefore).startOf('day');
  // The kit also reports intermediate steps, such as a year chosen before the month, so only a
  // finished selection is passed on. The calendar opens at the last of `views`: with year and
  // month, that is the month.
  return (
    <LocalizationProvider dateAdapter={AdapterDayjs}>
      <StyledCalendar
        autoFocus
        value={date && dayjs(date)}
        onChange={(picked, state) => state === 'finish' && picked && onPick(picked.toDate())}
        shouldDisableDate={(day) => Boolean(firstDay && day.isBefore(firstDay))}
        showDaysOutsideCurrentMonth
        views={views}
        openTo={views?.at(-1)}
        slots={{ day: Day }}
      />
      <StyledFooter>
        <Button text="Today" center onClick={() => onPick(new Date())} />
      </StyledFooter>
    </LocalizationProvider>
  );
}

/** Days of other months only fill the first and last week. */
function Day(props: PickerDayProps) {
  // Disabling these days keeps them visible but prevents a click from selecting a date in another
  // month.
  return <PickerDay {...props} disabled={props.disabled || props.outsideCurrentMonth} />;
}

/**
 * A day is 2rem wide with 0.25rem margins on both sides, which adds up to the 2.5rem of a weekday
 * label. Change both together, or the columns no longer line up.
 */
const StyledCalendar = styled(DateCalendar)`
  width: 100%;
  height: auto;
  max-height: none;
  ${({ theme }) => css`
    color: ${theme.color.white};
    font-family: ${theme.font.family};
    & .MuiIconButton-root,
    & .MuiDayCalendar-weekDayLabel {
      color: ${theme.color.white};
    }
    & .MuiDayCalendar-weekDayLabel {
      width: 2.5rem;
      margin: 0;
    }
    & .MuiDayCalendar-header {
      border-bottom: 2px solid ${theme.color.neutral[400]};
    }
    & .MuiPickerDay-root {
      width: 2rem;
      height: 2rem;
      margin: 0.125rem 0.25rem;
      border: none;
      border-radius: 0.375rem;
      color: ${theme.color.white};
      font-size: 0.875rem;
      &:hover {
        background: ${theme.color.neutral[400]};
      }
      &.MuiPickerDay-today {
        background: ${theme.color.primary};
        color: ${theme.color.primaryText};
      }
      &.Mui-selected,
      &.MuiPickerDay-selected {
        background: ${theme.color.white};
        color: ${theme.color.neutral[600]};
      }
      &.Mui-disabled {
        opacity: 0.5;
      }
      &.Mui-focusVisible {
        outline: 2px solid ${theme.color.white};
      }
    }
  `}
`;

/**
 * The automatic start margin pushes the button to the end of the row.
 */
const StyledFooter = styled.div`
  width: 6rem;
  margin: 0 0.5rem 0.5rem auto;
`;
