import { useMenuContext } from 'app/_components/MenuRedesign/Menu/Context/MenuContext';
import { useToggleFavorite } from 'app/_components/MenuRedesign/Menu/Hooks/useToggleFavorite';
import { StyledTreeComponent } from 'app/_components/MenuRedesign/Shared/StyledComponents/StyledTreeComponent';
import { toAppPath } from 'app/_helpers/toAppPath';
import { useFrameDrawers } from 'app/navigation/DrawerContext';
import styled from 'app/theme/styled';
import { type MouseEvent, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { useLocation, useNavigate } from 'react-router';
import { isLinkSelected, type MenuRow, walkMenu } from './menuRows';
import { StyledNode } from './StyledNode';
import { useRowsInView } from './useRowsInView';

const ROW_HEIGHT = 40;

/** The rows of the menu; only those near the view exist, however long it is. */
export function TreeComponent() {
  const { menuRoot, menuItems, itemsInFavorites } = useMenuContext();
  const { isSidebarOpen, toggleSidebar } = useFrameDrawers();
  const navigate = useNavigate();
  const location = useLocation();
  const toggleFavorite = useToggleFavorite();
  const frame = useRef<HTMLDivElement>(null);
  const { first, last } = useRowsInView({ frame, rowHeight: ROW_HEIGHT });
  const [openStates, setOpenStates] = useState<Record<string, boolean>>({});
  const rows = useMemo(
    () => walkMenu({ ids: menuRoot, menuItems, openStates }),
    [menuRoot, menuItems, openStates],
  );
  const toggle = useCallback(
    (id: string, isOpen: boolean) => setOpenStates((known) => ({ ...known, [id]: isOpen })),
    [],
  );
  const isSelected = ({ item }: Pick<MenuRow, 'item'>) =>
    item.__typename === 'Link' && isLinkSelected(item.href, location);

  // One listener for all links: the router's own would be drawn anew, every one of them, with each page that opens.
  const followLink = (event: MouseEvent) => {
    const link = event.target instanceof Element && event.target.closest('a');
    if (!link || event.button !== 0 || event.metaKey || event.ctrlKey || event.shiftKey || event.altKey)
      return;
    toggleSidebar(false)();
    const path = toAppPath(link.href);
    if (!path) return;
    event.preventDefault();
    void navigate(path);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: members find their place in a menu that has just appeared, and then scroll alone
  useEffect(() => {
    const end = (rows.findIndex(isSelected) + 1) * ROW_HEIGHT;
    const element = frame.current;
    if (element && end > element.clientHeight) element.scrollTop = end - element.clientHeight / 2;
  }, [isSidebarOpen]);

  return (
    <StyledTreeComponent ref={frame} onClick={followLink}>
      <StyledRows style={{ height: rows.length * ROW_HEIGHT, paddingTop: first * ROW_HEIGHT }}>
        {rows.slice(first, last).map(({ place, ...row }) => (
          <StyledNode
            key={place}
            {...row}
            isSelected={isSelected(row)}
            isFavorite={itemsInFavorites.includes(row.item.id)}
            toggle={toggle}
            toggleFavorite={toggleFavorite}
          />
        ))}
      </StyledRows>
    </StyledTreeComponent>
  );
}

const StyledRows = styled.ul`
  box-sizing: border-box;
  margin: 0;
  padding: 0;
  list-style: none;
`;
