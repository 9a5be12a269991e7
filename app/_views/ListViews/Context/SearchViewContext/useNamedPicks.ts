/*
 * Turns the ids in the search's filters into named entities and stores them in the shared search
 * state. An effect goes through the filters that hold members or rooms, looks up those without
 * picks, and dispatches each result separately. As a dispatch changes the state, the effect runs
 * again and then skips what has been named.
 */
import { useApolloClient } from '@apollo/client/react';
import { SearchActionType, useSearchContextState } from 'app/_components/Search/SearchContext';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { GET_ROOM } from 'app/graphql/hooks/rooms/query/getRoom';
import { readEntities, type SearchEntity } from 'app/graphql/hooks/search/searchEntity';
import { getSearchRoomEntity } from 'app/graphql/hooks/search/utils';
import { useUsersByIds } from 'app/graphql/hooks/user';
import { useEffect } from 'react';
import type { FilterField } from './filterFields';

/** Loads the names of members and rooms for pickers and chips, since the URL only contains their ids. */
export function useNamedPicks(fields: readonly FilterField[]) {
  const { state, dispatch } = useSearchContextState();
  // The lookups finish after the render that started them, so they compare with the latest state
  // instead of the one they captured.
  const latest = useLatest(state);
  const client = useApolloClient();
  const { getUsers } = useUsersByIds();

  useEffect(() => {
    const nameMembers = async (ids: string[]) =>
      readEntities((await getUsers({ userIds: ids.join() })).getUsersInfoByIds);
    // Rooms are queried one by one, in the order of their ids. If one query is rejected, none of
    // the names are taken. A room without a name shows its id.
    const nameRooms = (ids: string[]) =>
      Promise.all(
        ids.map(async (id) => {
          const { data } = await client.query({ query: GET_ROOM, variables: { roomId: Number(id) } });
          return getSearchRoomEntity({ id: Number(id), name: data?.getRoom?.name ?? id });
        }),
      );
    const mentions = fields.filter(({ searchType }) => searchType === 'mention').map(({ name }) => name);
    for (const name of ['adv_members', 'adv_loops', 'cc', ...mentions]) {
      // Even an empty list of picks counts as present, so a lookup that finds nobody isn't
      // repeated.
      if (!state.fields[name] || state.extraFieldProps[name]) continue;
      const lookUp = name === 'adv_loops' ? nameRooms : nameMembers;
      const value = state.fields[name];
      const take = (picks: readonly SearchEntity[]) => {
        const now = latest.current;
        // Ignores the names if the member has changed the filter in the meantime.
        if (now.fields[name] !== value || now.extraFieldProps[name]) return;
        dispatch({ type: SearchActionType.setExtraFieldProps, extraFieldProps: { [name]: picks } });
      };
      // Ignores errors: the chips keep showing the ids.
      lookUp(String(value).match(/\d+/g) ?? []).then(take, () => undefined);
    }
  }, [state.fields, state.extraFieldProps, fields, client, getUsers, latest, dispatch]);
}
