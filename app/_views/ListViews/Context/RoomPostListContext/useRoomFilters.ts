import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { useUpdateSearchParams } from 'app/_helpers/hooks/useUpdateSearchParams';
import { useEffect, useReducer, useRef, useState } from 'react';
import { useSearchParams } from 'react-router';
import { DEFAULT_INITIAL_STATE, RoomPostListActionType, reducer } from './reducer';

const KEYWORD_PAUSE = 800;

/** The query parameters that stay when a filter changes. All others, such as the page or the list type, are removed. */
const FILTERS = ['folder', 'unread', 'q'];

const { setSearchValue, setShowUnread, setFolderValue, resetState } = RoomPostListActionType;

/**
 * The filters of a room's posts. They are read from the URL for each room, and the folder follows later changes of
 * the URL, too.
 */
export function useRoomFilters({ roomId, defaultFolder }: { roomId: string; defaultFolder: string }) {
  const [searchParams] = useSearchParams();
  const { update, clear } = useUpdateSearchParams();
  const [state, dispatch] = useReducer(reducer, DEFAULT_INITIAL_STATE);

  // Updated while rendering, so that no request combines one room with the filters of another.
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
  // Cancels a pending search, which was meant for the previous room.
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when the room changes
  useEffect(
    () => () => {
      search.cancel();
      isTyping.current = false;
    },
    [roomId, search],
  );

  const onSearchValueChange = (keyword: string) => {
    // Typing a word adds a single history entry, so that Back removes the whole word.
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
