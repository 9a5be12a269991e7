/** The search page's query string, parsed. */
export interface SearchRequest {
  formId: number;
  keyword: string;
  isByRelevance: boolean;
  hasAttachment: ('file' | 'image' | 'video')[];
  memberIds: number[];
  roomIds: number[];
  /** Finds posts that mention at least one of these members. */
  mentionedIds: number[];
  /** A folder's name. */
  folder: string | null;
  /** The highlight above the home feed that linked to the search. */
  highlight: string | null;
  /** Dates as year-month-day. */
  start: string | null;
  end: string | null;
  withArchived: boolean;
  withDisabled: boolean;
  /** Filters on the fields of the form. */
  fields: [name: string, wanted: string][];
}

export function readSearchValue(searchValue: string): SearchRequest {
  const params = new URLSearchParams(searchValue);
  const numbers = (name: string) => (params.get(name) ?? '').split(',').map(Number).filter(Boolean);
  return {
    formId: Number(params.get('form_id_i')) || 0,
    keyword: params.get('q') ?? '',
    isByRelevance: params.has('adv_sort_relevance'),
    hasAttachment: (['file', 'image', 'video'] as const).filter((kind) => params.has(`adv_has_${kind}`)),
    memberIds: numbers('adv_members'),
    roomIds: numbers('adv_loops'),
    mentionedIds: numbers('cc'),
    folder: params.get('folder'),
    highlight: params.get('adv_highlight'),
    start: params.get('adv_start') ?? daysAgo(params.get('days_back')),
    end: params.get('adv_end'),
    withArchived: params.has('adv_include_archived'),
    withDisabled: params.has('adv_search_disabled'),
    // Parameters that begin with "txt_" only hold the labels of another filter.
    fields: [...params].filter(
      ([name, value]) => value && !/^(cc|folder|form_id_i|q|days_back|adv_.*|txt_.*)$/.test(name),
    ),
  };
}

/** Links from the help desk give the period as a number of days or as "all". */
export function daysAgo(days: number | string | null) {
  const since = new Date(Date.now() - Number(days) * 24 * 3600 * 1000);
  return Number(days) > 0 ? since.toISOString().slice(0, 10) : null;
}
