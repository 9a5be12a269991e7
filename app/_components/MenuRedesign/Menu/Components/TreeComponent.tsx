import { useVirtualizer } from '@tanstack/react-virtual';
import { useMenuContext } from 'app/_components/MenuRedesign/Menu/Context/MenuContext';
import { StyledTreeComponent } from 'app/_components/MenuRedesign/Shared/StyledComponents/StyledTreeComponent';
import { useFrameDrawers } from 'app/navigation/DrawerContext';
import styled from 'app/theme/styled';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { useLocation } from 'react-router';
import { isLinkSelected, walkMenu } from './menuRows';
import { StyledNode } from './StyledNode';

const ROW_HEIGHT = 40;

/** Rows drawn beyond each end of what is in view, so that neither a quick scroll nor the Tab key runs out of them. */
const OVERSCAN = 25;

/** The rows of the menu; only those near the view exist, however long it is. */
export function TreeComponent() {
  const { menuRoot, menuItems } = useMenuContext();
  const { isSidebarOpen } = useFrameDrawers();
  const location = useLocation();
  const frame = useRef<HTMLDivElement>(null);
  const [openStates, setOpenStates] = useState<Record<string, boolean>>({});
  const rows = useMemo(
    () => walkMenu({ ids: menuRoot, menuItems, openStates }),
    [menuRoot, menuItems, openStates],
  );
  const toggle = useCallback(
    (id: string, isOpen: boolean) => setOpenStates((known) => ({ ...known, [id]: isOpen })),
    [],
  );

  const { getTotalSize, getVirtualItems, scrollToIndex } = useVirtualizer({
    count: rows.length,
    getScrollElement: () => frame.current,
    estimateSize: () => ROW_HEIGHT,
    getItemKey: (index) => rows[index]?.place ?? index,
    overscan: OVERSCAN,
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: the member finds their place in a menu that has just appeared, and then scrolls alone
  useEffect(() => {
    const index = rows.findIndex(
      ({ item }) => item.__typename === 'Link' && isLinkSelected(item.href, location),
    );
    if (index !== -1) scrollToIndex(index);
  }, [isSidebarOpen]);

  return (
    <StyledTreeComponent ref={frame}>
      <StyledRows style={{ height: getTotalSize() }}>
        {getVirtualItems().map(({ key, index, start }) => {
          const row = rows[index];
          if (!row) return null;
          const isSelected = row.item.__typename === 'Link' && isLinkSelected(row.item.href, location);
          return <StyledNode key={key} row={row} top={start} isSelected={isSelected} toggle={toggle} />;
        })}
      </StyledRows>
    </StyledTreeComponent>
  );
}

const StyledRows = styled.ul`
  position: relative;
  margin: 0;
  padding: 0;
  list-style: none;
`;
