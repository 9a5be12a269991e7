import type { GetPostViewerInputStatsQuery } from '__generated__/operations';

/** What the server says of those who haven't answered. */
const NO_RESPONSE = 'No Response';

/** Stands among the answers, but is none: it tells who has come. */
export const CHECKED_IN = 'checked_in';

interface StatusOption {
  value: number | string;
  label: string;
}

export type AnswerRow = GetPostViewerInputStatsQuery['getPostViewerInputStats']['users'][number];

/** What all rows of the dialog have in common. */
export interface Answering {
  postId: number;
  /** The post's answers, with their values as texts. */
  options: readonly StatusOption[];
  /** Counts as the answer of those who gave none. */
  defaultOption?: number | string;
  addCheckIn?: boolean;
  /** The answer of those whose check-in is taken back. */
  checkInReverseStatus?: string;
}

export function toStatusOptions({ options, addCheckIn }: Pick<Answering, 'addCheckIn' | 'options'>) {
  const answers = options.map(({ value, label }) => ({ value: String(value), label }));
  return addCheckIn ? [{ value: CHECKED_IN, label: 'Checked In' }, ...answers] : answers;
}

/** What a member's answer can be changed to, and what it is now. */
export function getChoice(
  { response, checkedIn }: Pick<AnswerRow, 'checkedIn' | 'response'>,
  { options, defaultOption, addCheckIn }: Omit<Answering, 'postId'>,
) {
  const answers = options.filter(({ value }) => value !== NO_RESPONSE && value !== 'no_response');
  if (response !== NO_RESPONSE)
    return { options: answers, value: addCheckIn && checkedIn ? CHECKED_IN : response };
  const assumed = answers.find(({ value }) => value === String(defaultOption));
  return {
    options: [...answers, { value: NO_RESPONSE, label: NO_RESPONSE }],
    value: assumed?.value ?? NO_RESPONSE,
  };
}
