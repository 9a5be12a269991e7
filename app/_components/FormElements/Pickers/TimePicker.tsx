/*
 * Shows a time on a button that opens a clock, and holds the picked time back until the panel
 * closes. Clock stores a pick in chosen, which the button shows at once in place of value. Closing
 * then puts the pick on the day of value and hands the result to onChange. The clock's code comes
 * from a dynamic import.
 */
import { faClock } from '@fortawesome/free-solid-svg-icons/faClock';
import type { FramedControlProps } from 'app/_components/FormElements/withWrapper';
import { Icon } from 'app/_components/Icon/Icon';
import { preloadable } from 'app/_helpers/preloadable';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import dayjs from 'dayjs';
import { useId, useRef, useState } from 'react';
import { PickerPopover } from './PickerPopover';
import { StyledFormControl } from './styledComponents';

const Clock = preloadable(() => import('./Clock'));

interface TimePickerProps extends FramedControlProps {
  /** The time, and the day that a selected time belongs to. Defaults to today. */
  value?: Date | null;
  onChange?: (date: Date) => void;
  /** The earliest time that can be selected on its day. */
  startTime?: Date | null;
}

/** A time field. The selected time is reported when the panel closes. */
export function TimePicker({ value, onChange, startTime, 'aria-labelledby': labelId }: TimePickerProps) {
  const frame = useRef<HTMLDivElement>(null);
  const textId = useId();
  const [isOpen, setOpen] = useState(false);
  // Undefined until a time is picked, so closing the panel without a pick reports nothing.
  const [chosen, setChosen] = useState<Date>();
  const label = useTranslate({ id: 'choose_time' });
  const close = () => {
    setOpen(false);
    setChosen(undefined);
    // Still the pick of this render, despite the reset above. With value 3 May 09:15:40 and a pick
    // of 14:30, onChange gets 3 May 14:30:00. Null becomes undefined because dayjs reads undefined
    // as now but null as invalid.
    if (chosen)
      onChange?.(
        dayjs(value ?? undefined)
          .hour(chosen.getHours())
          .minute(chosen.getMinutes())
          .startOf('minute')
          .toDate(),
      );
  };
  const shown = chosen ?? value;
  // Without a value the text is empty. Null also disables the button, while undefined leaves it
  // usable.
  const text = shown ? dayjs(shown).format('h:mm A') : '';
  return (
    <StyledFormControl ref={frame} className="form-control-root">
      <button
        type="button"
        className="field-text date-input"
        aria-haspopup="dialog"
        aria-label={labelId ? undefined : `${label} ${text}`}
        aria-labelledby={labelId && `${labelId} ${textId}`}
        disabled={value === null}
        onClick={() => setOpen(true)}
      >
        <span id={textId}>{text}</span>
      </button>
      <Icon icon={faClock} />
      <PickerPopover
        field={frame}
        isOpen={isOpen}
        onClose={close}
        label={label}
        size={{ width: '12rem', minHeight: '15rem' }}
      >
        <Clock time={shown ?? new Date()} onChoose={setChosen} startTime={startTime} />
      </PickerPopover>
    </StyledFormControl>
  );
}
