/*
 * Edits the reminders of an event as a list of rows. The parent holds only minutes, whereas the
 * rows also carry error marks and the kind of input. Edits and removals go through `change`, which
 * stores the rows, remembers their minutes in `known` and reports them; a newly added row stays
 * local until the next such change. If a model arrives that differs from `known`, the rows are
 * rebuilt from it.
 */
import { faPlus } from '@fortawesome/free-solid-svg-icons/faPlus';
import { faXmark } from '@fortawesome/free-solid-svg-icons/faXmark';
import { Error } from 'app/_components/elements';
import { Button, Input, Label, Select } from 'app/_components/FormElements';
import { Icon } from 'app/_components/Icon';
import { onFirstClick } from 'app/_helpers/onFirstClick';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { isEqual } from 'es-toolkit';
import { useState } from 'react';
import {
  DEFAULT_VALUE,
  getNewModel,
  getNewState,
  optionKeys,
  options,
  type ReminderRow,
  ReminderType,
  removeRow,
  replaceRow,
} from './reminderRows';

interface RemindersProps {
  /** Minutes before the event. */
  model: readonly number[];
  onModelChange: (model: number[]) => void;
}

/** Configures when the attendees are reminded of an event. */
export function Reminders({ model, onModelChange }: RemindersProps) {
  const [reminders, setReminders] = useState(() => getNewState({ model }));
  const [known, setKnown] = useState(model);
  // Rows without a reminder exist only here, so the rows are kept until somebody else changes the reminders.
  if (!isEqual(model, known)) {
    // Setting state while rendering makes React render this component again at once, so outdated
    // rows don't reach the screen. `known` must be updated as well, or the comparison would fail
    // on each render and loop.
    setKnown(model);
    setReminders(getNewState({ model }));
  }
  // `known` is set together with the rows, so the model that comes back from the parent isn't
  // mistaken for somebody else's change. Otherwise, typing the 2 of "24" hours would rebuild the
  // row as the option "2 hours before event" and remove the input.
  const change = (next: ReminderRow[]) => {
    const changed = getNewModel({ reminders: next });
    setReminders(next);
    setKnown(changed);
    onModelChange(changed);
  };
  return (
    <StyledReminders>
      {reminders.length > 0 && <Label>Reminder alerts</Label>}
      {reminders.map((reminder, index) => (
        <Reminder
          // biome-ignore lint/suspicious/noArrayIndexKey: the rows have no state of their own
          key={index}
          reminder={reminder}
          onChange={(row) => change(replaceRow(reminders, index, row))}
          onRemove={() => change(removeRow(reminders, index))}
        />
      ))}
      <Button
        secondary
        padded
        text="Add new reminder"
        rightIcon={faPlus}
        onClick={(event) => {
          // The default action of a button inside a form can be to submit it.
          event.preventDefault();
          setReminders([...reminders, DEFAULT_VALUE]);
        }}
      />
    </StyledReminders>
  );
}

interface ReminderProps {
  reminder: ReminderRow;
  /**
   * The row comes without an error, since duplicates can only be found by comparing it with the
   * other rows.
   */
  onChange: (row: Omit<ReminderRow, 'error'>) => void;
  onRemove: () => void;
}

function Reminder({ reminder, onChange, onRemove }: ReminderProps) {
  const { type, value, error } = reminder;
  const isCustom = type === ReminderType.custom;
  const hoursLabel = useTranslate({ id: 'hours_before_event' });
  const removeLabel = useTranslate({ id: 'remove' });
  // The listed times have numbers as values. The only string is 'custom', which opens an empty
  // hours field.
  const choose = (chosen: string | number) => {
    if (typeof chosen === 'number') onChange({ type: ReminderType.preDefined, value: chosen });
    else onChange({ type: ReminderType.custom, value: '' });
  };
  // Text without a leading number gives NaN, which fails the comparison just as negative numbers
  // do, so both empty the field. Decimals are cut off: "2.5" gives 2.
  const changeHours = (text: string) => {
    const hours = Number.parseInt(text, 10);
    onChange({ type: ReminderType.custom, value: hours >= 0 ? hours : '' });
  };
  // If the list has an option for the typed hours, it is selected there instead.
  const leaveHours = () => {
    // This waits until the field is left, since a typed 2 may become 24. Then 2 hours, or 120
    // minutes, select the option of the list, while 3 hours, or 180 minutes, stay custom.
    const minutes = Number(value) * 60;
    if (optionKeys.includes(minutes)) choose(minutes);
  };
  return (
    <>
      <StyledRow>
        <Select
          flexGrow
          aria-label="Reminder alerts"
          aria-invalid={error !== null}
          options={options}
          value={isCustom ? 'custom' : value}
          onChange={({ target }) => choose(target.value)}
        />
        {isCustom && (
          <StyledHours>
            <Input
              type="number"
              min={1}
              aria-label={hoursLabel}
              value={value}
              onChange={({ target }) => changeHours(target.value)}
              onBlur={leaveHours}
            />
          </StyledHours>
        )}
        <Icon icon={faXmark} label={removeLabel} onClick={onFirstClick(onRemove)} />
      </StyledRow>
      {error && <StyledError error={error} />}
    </>
  );
}

const StyledReminders = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
`;

const StyledRow = styled.div`
  display: flex;
  align-items: center;
  gap: 0.5rem;
`;

const StyledHours = styled.div`
  flex: none;
  width: 5rem;
`;

const StyledError = styled(Error)`
  max-width: 100%;
  margin: 0;
`;
