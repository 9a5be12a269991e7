/*
 * Supplies the member's menu and the state of its filter to the components below the provider.
 * `useLiveMenu` delivers the saved menu, `useFilter` the ids that match the typed text, and
 * `useMenuItemsCleaned` combines both into the visible top level and its items. A reconnection or
 * a message from the subscription triggers a refetch, whose result is compared with the menu
 * cached before it.
 */
import { useApolloClient, useSubscription } from '@apollo/client/react';
import { useFilter } from 'app/_components/MenuRedesign/Menu/Hooks';
import { FAVORITES, useMenuItemsCleaned } from 'app/_components/MenuRedesign/Menu/Hooks/useMenuItemsCleaned';
import { useLastMenu } from 'app/_components/MenuRedesign/Shared/Hooks/useLastMenu';
import { useReconnection } from 'app/graphql/client/reconnection';
import { refetchQuietly } from 'app/graphql/client/refetchQuietly';
import { GET_MY_MENU, type MenuRecord } from 'app/graphql/hooks/menu/query/useMenu';
import { USE_MENU_UPDATES_SUBSCRIPTION } from 'app/graphql/hooks/menu/subscriptions/useMenuUpdates';
import { catchUpOnRoomNames } from 'app/graphql/hooks/rooms/cacheUpdates/catchUpOnRoomNames';
import { catchUpOnRooms } from 'app/graphql/hooks/rooms/cacheUpdates/catchUpOnRooms';
import { createContext, type MouseEvent, type ReactNode, type RefObject, useContext, useMemo } from 'react';

interface MenuContextValue extends Pick<MenuRecord, 'menuItems'> {
  /** The ids of the visible top level: the whole menu, or the results of the filter. */
  menuRoot: string[];
  filterActive: boolean;
  filteredItems: string[];
  /** Called with the text of the search field on every change. */
  onFilterChange: (text: string) => void;
  inputRef: RefObject<HTMLInputElement | null>;
  onFocus: () => void;
  onClear: (click?: MouseEvent) => void;
  itemsInFavorites: string[];
}

const MenuContext = createContext<MenuContextValue | undefined>(undefined);

export function useMenuContext() {
  const value = useContext(MenuContext);
  if (!value) throw new Error('useMenuContext needs the MenuProvider');
  return value;
}

/**
 * A shared constant, because a new array on each render would change the memoized context value
 * and render all its consumers again.
 */
const NONE: string[] = [];

/** Provides the member's menu and its filter. */
export function MenuProvider({ userId = null, children }: { userId?: number | null; children: ReactNode }) {
  const menuData = useLiveMenu(userId);
  const { onChange, filteredItems, active, inputRef, onFocus, onClear } = useFilter();
  const { menuRoot, menuItems } = useMenuItemsCleaned({ ...menuData, filterActive: active, filteredItems });
  // Read from the saved menu, since the cleaned one drops the favorites section when it is empty.
  const itemsInFavorites = menuData.menuItems[FAVORITES]?.children ?? NONE;
  const value = useMemo(
    () => ({
      menuRoot,
      menuItems,
      filterActive: active,
      filteredItems,
      onFilterChange: onChange,
      inputRef,
      onFocus,
      onClear,
      itemsInFavorites,
    }),
    [menuRoot, menuItems, active, filteredItems, onChange, inputRef, onFocus, onClear, itemsInFavorites],
  );
  return <MenuContext value={value}>{children}</MenuContext>;
}

/** The saved menu, which is refetched when the server reports a change. */
function useLiveMenu(userId: number | null) {
  const client = useApolloClient();
  const reload = () => {
    void catchUpOnRooms(client);
    // Must be read before the refetch overwrites the cache. If no menu was cached, there is
    // nothing to compare and the room names are left alone.
    const before = client.readQuery({ query: GET_MY_MENU });
    void refetchQuietly(client, { query: GET_MY_MENU }).then((after) => {
      if (before && after) catchUpOnRoomNames(client, before, after);
    });
  };
  useReconnection(reload);
  // Without a user the subscription is skipped, so the 0 only satisfies the variable's type. The
  // message itself isn't used: it just starts `reload`, and `ignoreResults` avoids a render for
  // it.
  useSubscription(USE_MENU_UPDATES_SUBSCRIPTION, {
    variables: { userId: userId ?? 0 },
    skip: !userId,
    onData: reload,
    ignoreResults: true,
  });
  return useLastMenu();
}
