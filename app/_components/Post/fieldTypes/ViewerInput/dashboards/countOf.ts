/*
 * Picks the right number from the counts of a query, which must have been filtered by the same
 * option, since `requestedStatus` belongs to that filter.
 */
import type { GetPostViewerInputCountsQuery } from '__generated__/operations';
import type { AnswerOption } from 'app/_components/Post/fieldTypes/ViewerInput/viewerInputTypes';
import { NO_RESPONSE_OPTION } from './panelSettings';

type Counts = GetPostViewerInputCountsQuery['getPostViewerInputStats']['counts'];

/** How many members gave this response, or none. */
export function countOf({ value }: AnswerOption, counts: Counts | undefined) {
  // Counts that haven't arrived read as 0.
  const { noResponse = 0, requestedStatus = 0 } = counts ?? {};
  return value === NO_RESPONSE_OPTION.value ? noResponse : requestedStatus;
}
