import type { GetPostViewerInputStatsQuery } from '__generated__/operations';
import {
  type Management,
  NO_RESPONSE_OPTION,
  type PanelProps,
} from 'app/_components/Post/fieldTypes/ViewerInput/dashboards/panelSettings';

/** Stands among the answers, but is none: it tells who has come. */
export const CHECKED_IN = 'checked_in';

export type AnswerRow = GetPostViewerInputStatsQuery['getPostViewerInputStats']['users'][number];

/** What all rows of the dialog have in common. */
export type Answering = PanelProps & Omit<Management, 'title'>;

/** The answers by which to filter, with their values as texts. */
export function toStatusOptions({ options, addCheckIn }: Pick<Answering, 'addCheckIn' | 'options'>) {
  const answers = options.map(({ value, label }) => ({ value: String(value), label }));
  return addCheckIn ? [{ value: CHECKED_IN, label: 'Checked In' }, ...answers] : answers;
}

/** What a member's answer can be changed to, and what it is now. */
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
