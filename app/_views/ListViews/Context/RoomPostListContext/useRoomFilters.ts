import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { useUpdateSearchParams } from 'app/_helpers/hooks/useUpdateSearchParams';
import { useEffect, useReducer, useRef, useState } from 'react';
import { useSearchParams } from 'react-router';
import { DEFAULT_INITIAL_STATE, RoomPostListActionType, reducer } from './reducer';

const KEYWORD_PAUSE = 800;

/** What stays in the address when a filter changes; a page or another kind of list that it asked for ends. */
const FILTERS = ['folder', 'unread', 'q'];

const { setSearchValue, setShowUnread, setFolderValue, resetState } = RoomPostListActionType;

/** The filters of a room's posts, which the address can bring along and then follows. */
export function useRoomFilters({ roomId, defaultFolder }: { roomId: string; defaultFolder: string }) {
  const [searchParams] = useSearchParams();
  const { update, clear } = useUpdateSearchParams();
  const [state, dispatch] = useReducer(reducer, DEFAULT_INITIAL_STATE);

  // While rendering, so that no list ever asks for the posts of one room with the filters of another.
  const folder = searchParams.get('folder') || defaultFolder;
  const [followed, setFollowed] = useState({ roomId: '', folder: state.folderValue });
  if (followed.roomId !== roomId || followed.folder !== folder) {
    setFollowed({ roomId, folder });
    if (followed.roomId !== roomId) {
      dispatch({ type: resetState });
      dispatch({ type: setSearchValue, searchValue: searchParams.get('q') ?? '' });
      dispatch({ type: setShowUnread, showUnread: Boolean(searchParams.get('unread')) });
    }
    dispatch({ type: setFolderValue, folderValue: folder });
  }

  const searchValueRef = useRef<HTMLInputElement>(null);
  const isTyping = useRef(false);
  const search = useDebounce((searchValue: string) => {
    isTyping.current = false;
    dispatch({ type: setSearchValue, searchValue });
  }, KEYWORD_PAUSE);
  // A keyword still waiting was meant for the last room.
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when the room changes
  useEffect(
    () => () => {
      search.cancel();
      isTyping.current = false;
    },
    [roomId, search],
  );

  const onSearchValueChange = (keyword: string) => {
    // One step back leads past the whole word.
    update({ key: 'q', value: keyword, replace: isTyping.current });
    if (!isTyping.current) clear(FILTERS);
    isTyping.current = true;
    search(keyword);
  };
  const onRemoveSearchValue = () => {
    if (searchValueRef.current) searchValueRef.current.value = '';
    update({ key: 'q' });
    search('');
    search.flush();
  };
  const onShowUnreadChange = (showUnread: boolean) => {
    search.flush();
    update({ key: 'unread', value: showUnread ? '1' : '' });
    dispatch({ type: setShowUnread, showUnread });
    clear(FILTERS);
  };
  const onFolderValueChange = (folderValue: string) => {
    update({ key: 'folder', value: folderValue });
    dispatch({ type: setFolderValue, folderValue });
    clear(FILTERS);
  };

  return {
    ...state,
    dispatch,
    showUnreadToggle: state.showUnread || (!state.searchValue && state.folderValue === 'all'),
    searchValueRef,
    onSearchValueChange,
    onRemoveSearchValue,
    onShowUnreadChange,
    onFolderValueChange,
  };
}
