/*
 * Lists the member's menu and handles navigation from it. The ids and items of the context become
 * rows in `useMenuRows`, and `MenuRows` calls back for each row to draw. Clicks bubble up from the
 * links to `followLink`, which navigates within the app where it can.
 */
import { useMenuContext } from 'app/_components/MenuRedesign/Menu/Context/MenuContext';
import { useToggleFavorite } from 'app/_components/MenuRedesign/Menu/Hooks/useToggleFavorite';
import { useMenuRows } from 'app/_components/MenuRedesign/Shared/Hooks/useMenuRows';
import { MenuRows, ROW_HEIGHT } from 'app/_components/MenuRedesign/Shared/MenuRows';
import { toAppPath } from 'app/_helpers/toAppPath';
import { useAppDrawers } from 'app/navigation/DrawerContext';
import { type MouseEvent, useEffect, useRef } from 'react';
import { useLocation, useNavigate } from 'react-router';
import { isLinkSelected, type MenuRow } from './menuRows';
import { StyledNode } from './StyledNode';

/** The rows of the member's menu. */
export function TreeComponent() {
  const { menuRoot, menuItems, itemsInFavorites } = useMenuContext();
  const { isSidebarOpen, toggleSidebar } = useAppDrawers();
  const navigate = useNavigate();
  const location = useLocation();
  const toggleFavorite = useToggleFavorite();
  const frame = useRef<HTMLDivElement>(null);
  const { rows, toggle } = useMenuRows({ menuRoot, menuItems });
  const isSelected = ({ item }: Pick<MenuRow, 'item'>) =>
    item.__typename === 'Link' && isLinkSelected(item.href, location);

  // One click handler for all links. The router's links would all render again on every page change.
  const followLink = (event: MouseEvent) => {
    // The click may land on an element inside the link, so the nearest surrounding anchor counts.
    const link = event.target instanceof Element && event.target.closest('a');
    if (!link || event.button !== 0 || event.metaKey || event.ctrlKey || event.shiftKey || event.altKey)
      return;
    // Comes before the path check, so that links out of the app close the sidebar, too.
    toggleSidebar(false)();
    const path = toAppPath(link.href);
    // Without a path in the app, the default isn't prevented and the browser follows the link
    // itself.
    if (!path) return;
    event.preventDefault();
    // Opening the current page again adds no history entry.
    void navigate(path, { replace: path === location.pathname + location.search + location.hash });
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: scrolls to the current page only when the menu appears
  useEffect(() => {
    // The lower edge of the selected row. Without a selected row, -1 + 1 gives 0 and nothing
    // scrolls. In a frame of 600 px, an end of 990 gives 990 - 300 = 690, which puts that edge in
    // the middle.
    const end = (rows.findIndex(isSelected) + 1) * ROW_HEIGHT;
    const element = frame.current;
    if (element && end > element.clientHeight) element.scrollTop = end - element.clientHeight / 2;
  }, [isSidebarOpen]);

  return (
    <MenuRows frame={frame} rows={rows} onClick={followLink}>
      {({ rowKey, ...row }) => (
        <StyledNode
          key={rowKey}
          {...row}
          isSelected={isSelected(row)}
          isFavorite={itemsInFavorites.includes(row.item.id)}
          toggle={toggle}
          toggleFavorite={toggleFavorite}
        />
      )}
    </MenuRows>
  );
}
