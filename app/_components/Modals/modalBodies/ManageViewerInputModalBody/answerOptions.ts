import type { GetPostViewerInputStatsQuery } from '__generated__/operations';
import {
  type Management,
  NO_RESPONSE_OPTION,
  type PanelProps,
} from 'app/_components/Post/fieldTypes/ViewerInput/dashboards/panelSettings';

/** An entry among the responses that isn't one: it means that the member was checked in. */
export const CHECKED_IN = 'checked_in';

export type AnswerRow = GetPostViewerInputStatsQuery['getPostViewerInputStats']['users'][number];

/** The props that all rows of the dialog share. */
export type Answering = PanelProps & Omit<Management, 'title'>;

/** The filter options, with their values as text. */
export function toStatusOptions({ options, addCheckIn }: Pick<Answering, 'addCheckIn' | 'options'>) {
  const answers = options.map(({ value, label }) => ({ value: String(value), label }));
  return addCheckIn ? [{ value: CHECKED_IN, label: 'Checked In' }, ...answers] : answers;
}

/** The responses that a member's response can be changed to, and the current one. */
export function getChoice(
  { response, checkedIn }: Pick<AnswerRow, 'checkedIn' | 'response'>,
  { options, defaultOption, addCheckIn }: Pick<Answering, 'addCheckIn' | 'defaultOption' | 'options'>,
) {
  const { value: noAnswer, label: noResponse } = NO_RESPONSE_OPTION;
  const answers = options.filter(({ value }) => value !== noAnswer);
  if (response !== noResponse)
    return { options: answers, value: addCheckIn && checkedIn ? CHECKED_IN : response };
  const assumed = answers.find(({ value }) => value === String(defaultOption));
  return {
    options: [...answers, { value: noResponse, label: noResponse }],
    value: assumed ? String(assumed.value) : noResponse,
  };
}
