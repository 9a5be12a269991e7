import { request } from 'app/_helpers/request';
import { withoutNulls } from 'app/_helpers/withoutNulls';
import { useEffect, useState } from 'react';

/** A result of the legacy search: a member, a group, or text that matches nobody. */
export interface LegacySearchHit {
  _id: string;
  type: string;
  /** The id of a group. Some servers add a prefix and a hyphen. */
  id?: number | string;
  user_id?: number;
  display_user_name?: string;
  /** Relative to the file server. */
  user_avatar_src_t?: string;
  alias?: string;
  email?: string;
  name?: string;
  label?: string;
}

export enum LegacySearchType {
  members = '1',
  groups = '9',
  membersAndGroups = '12',
}

interface Options {
  type: LegacySearchType;
  /** The room to search in, or 0 for all. */
  loopId?: number;
  roomGroups?: boolean;
}

interface SearchResponse {
  search?: { hits?: LegacySearchHit[] };
}

const FAILURE = { message: 'Failed to Fetch Options' };

/** Searches for each new text, starting with an empty one. Aborts the previous search. */
export function useLegacySearch({ type, loopId = 0, roomGroups = false }: Options) {
  const [inputValue, setInputValue] = useState('');
  const [state, setState] = useState({ loading: true, options: [] as LegacySearchHit[], hasFailed: false });

  // biome-ignore lint/correctness/useExhaustiveDependencies: another room or type only affects the next search
  useEffect(() => {
    const search = new AbortController();
    const query = new URLSearchParams({
      limit: '100',
      offset: '0',
      q: inputValue,
      auto: '1',
      loop_id: String(loopId),
      type,
      ...(roomGroups && { room_groups: '1' }),
    });
    setState(({ options }) => ({ loading: true, options, hasFailed: false }));
    void request<SearchResponse>(`/search.json?${query}`, { signal: search.signal })
      .then((response) => withoutNulls(response).search?.hits)
      .catch(() => undefined)
      .then((hits) => {
        if (search.signal.aborted) return;
        setState(({ options }) => ({ loading: false, options: hits ?? options, hasFailed: !hits }));
      });
    return () => search.abort();
  }, [inputValue]);

  const { loading, options, hasFailed } = state;
  return { loading, options, error: hasFailed ? FAILURE : undefined, inputValue, setInputValue };
}
