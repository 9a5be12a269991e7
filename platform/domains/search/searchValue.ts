/** What the query string of the search page asks for. */
export interface SearchRequest {
  formId: number;
  keyword: string;
  isByRelevance: boolean;
  hasAttachment: ('file' | 'image' | 'video')[];
  memberIds: number[];
  roomIds: number[];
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
    start: params.get('adv_start'),
    end: params.get('adv_end'),
    withArchived: params.has('adv_include_archived'),
    withDisabled: params.has('adv_search_disabled'),
    fields: [...params].filter(([name, value]) => value && !/^(form_id_i|q|adv_.*)$/.test(name)),
  };
}
