export enum ReminderType {
  /** A saved reminder that the list doesn't offer. */
  empty = 'empty',
  /** Any number of hours. */
  custom = 'custom',
  preDefined = 'predefined',
}

export interface ReminderRow {
  type: ReminderType;
  /** Minutes before the event, or hours in a custom row. '' while the field is empty. */
  value: number | '';
  error: { message: string } | null;
}

/** Minutes before the event. -1 is the placeholder. */
export const options = [
  { value: -1, label: 'Select alert' },
  { value: 0, label: 'At the time of event' },
  { value: 5, label: '5 minutes before event' },
  { value: 15, label: '15 minutes before event' },
  { value: 30, label: '30 minutes before event' },
  { value: 60, label: '1 hour before event' },
  { value: 120, label: '2 hours before event' },
  { value: 1440, label: '1 day before event' },
  { value: 2880, label: '2 days before event' },
  { value: 'custom', label: 'Custom hours before event' },
];

export const optionKeys = options.map(({ value }) => value);

export const DEFAULT_VALUE: ReminderRow = { type: ReminderType.empty, value: -1, error: null };

export function getNewState({ model }: { model: readonly number[] }): ReminderRow[] {
  return model.map((minutes) => {
    if (optionKeys.includes(minutes)) return { type: ReminderType.preDefined, value: minutes, error: null };
    if (minutes % 60 === 0) return { type: ReminderType.custom, value: minutes / 60, error: null };
    return {
      type: ReminderType.empty,
      value: minutes,
      error: { message: `"${minutes}" is an invalid reminder` },
    };
  });
}

export const getNewModel = ({ reminders }: { reminders: readonly ReminderRow[] }) => reminders.map(toMinutes);

const toMinutes = ({ type, value }: ReminderRow) =>
  type === ReminderType.custom ? Number(value) * 60 : Number(value);

const DUPLICATE = { message: 'Duplicate Reminder' };

/** Replaces a row, and marks rows with the same time. */
export function replaceRow(
  reminders: readonly ReminderRow[],
  index: number,
  row: Omit<ReminderRow, 'error'>,
) {
  return markDuplicates(reminders.with(index, { ...row, error: DUPLICATE }));
}

export function removeRow(reminders: readonly ReminderRow[], index: number) {
  return markDuplicates(reminders.toSpliced(index, 1));
}

/** Updates all rows, so that a row is unmarked once its duplicate is gone. */
function markDuplicates(reminders: ReminderRow[]) {
  return reminders.map((row, index) =>
    row.error !== DUPLICATE || hasDuplicateReminder({ row, others: reminders.toSpliced(index, 1) })
      ? row
      : { ...row, error: null },
  );
}

function hasDuplicateReminder({ row, others }: { row: ReminderRow; others: readonly ReminderRow[] }) {
  const isChosen = row.value !== '' && row.value !== -1;
  return isChosen && others.some((other) => other.value !== '' && toMinutes(other) === toMinutes(row));
}
