/*
 * Checks how `mergeCounts` combines whole and partial responses that arrive in or out of order.
 * `after` merges them in the order given, which stands for their arrival, while the request
 * numbers tell the order of sending.
 */
import { expect, test } from 'vitest';
import { EMPTY_LEDGER, mergeCounts } from './unreadCounts';

const HOMEFEED = [7, 9];

function after(...answers: [request: number, counts: Record<string, number>, isWhole?: boolean][]) {
  return answers.reduce(
    (ledger, [request, counts, isWhole = false]) =>
      mergeCounts(ledger, { request, counts, isWhole }, HOMEFEED),
    EMPTY_LEDGER,
  ).counts;
}

// In the third case `l7` keeps the 0 of request 2, so `zh` is 0 + 2 and not the late response's 7.
test.each([
  [
    'the new count of a room updates the total of the home feed',
    after([0, { l7: 1, l9: 4, zh: 5 }, true], [1, { l7: 3 }]),
    { l7: 3, l9: 4, zh: 7 },
  ],
  ['a stale response changes nothing', after([2, { l7: 0 }], [1, { l7: 5 }]), { l7: 0, zh: 0 }],
  [
    'a stale response with all counts keeps the newer count of a room',
    after([2, { l7: 0 }], [1, { l7: 5, l9: 2, zh: 7 }, true]),
    { l7: 0, l9: 2, zh: 2 },
  ],
  [
    'a response with all counts removes a room that the member has left',
    after([0, { l7: 1, l8: 1, zh: 1 }, true], [1, { l7: 1, zh: 1 }, true]),
    { l7: 1, zh: 1 },
  ],
])('unread counts: %s', (_what, counts, expected) => {
  expect(counts).toEqual(expected);
});
