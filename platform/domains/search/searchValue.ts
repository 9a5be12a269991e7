/** What the query string of the search page asks for. */
export interface SearchRequest {
  formId: number;
  keyword: string;
  isByRelevance: boolean;
  hasAttachment: ('file' | 'image' | 'video')[];
  memberIds: number[];
  roomIds: number[];
  /** Members of whom at least one is mentioned. */
  mentionedIds: number[];
  /** A folder's name. */
  folder: string | null;
  /** The kind of what waits for the member. */
  highlight: string | null;
  /** Days, as year-month-day. */
  start: string | null;
  end: string | null;
  withArchived: boolean;
  withDisabled: boolean;
  /** Filters of the form's own fields. */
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
    // What begins with "txt_" only names the members and rooms of another filter.
    fields: [...params].filter(
      ([name, value]) => value && !/^(cc|folder|form_id_i|q|days_back|adv_.*|txt_.*)$/.test(name),
    ),
  };
}

/** Links from a help desk's figures name the period as a number of days, or "all". */
export function daysAgo(days: number | string | null) {
  const since = new Date(Date.now() - Number(days) * 24 * 3600 * 1000);
  return Number(days) > 0 ? since.toISOString().slice(0, 10) : null;
}
