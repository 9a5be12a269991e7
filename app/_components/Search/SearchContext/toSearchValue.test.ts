/*
 * Pins the exact strings that `toSearchValue` builds, since a changed string would no longer match
 * existing saved searches.
 */
import { expect, test } from 'vitest';
import { toSearchValue } from './toSearchValue';
import { DEFAULT_INITIAL_STATE, SearchSortType } from './types';

/**
 * Sorting by date adds nothing to the string, so these cases show the other parts alone.
 */
const recent = { sortType: SearchSortType.recent };

// A space becomes `%20` in the keyword but `+` in the filters, because `encodeURIComponent` and
// `URLSearchParams` encode it differently.
test.each([
  [{}, 'adv_sort_relevance=1&'],
  [recent, ''],
  [{ ...recent, keyword: 'R&D = 100%' }, 'q=R%26D%20%3D%20100%25&'],
  [{ ...recent, keyword: 'half \ud83d' }, 'q=half%20%EF%BF%BD&'],
  [{ ...recent, fields: { a: false, b: 0, c: null, d: '', e: '[* TO *]', f: '[* TO 5]' } }, 'f=%5B*+TO+5%5D'],
  [
    {
      formId: 12,
      keyword: 'budget plan',
      fields: {
        event_date: '[2021-01-01 TO *]',
        colour: 'Red||Blue',
        adv_has_file: 1,
        adv_members: '12,40',
        adv_include_archived: true,
      },
    },
    'form_id_i=12&q=budget%20plan&adv_sort_relevance=1&event_date=%5B2021-01-01+TO+*%5D&colour=Red%7C%7CBlue&adv_has_file=1&adv_members=12%2C40&adv_include_archived=true',
  ],
])('toSearchValue keeps the format of saved searches and links: %j', (search, text) => {
  expect(toSearchValue({ ...DEFAULT_INITIAL_STATE, ...search })).toBe(text);
});
