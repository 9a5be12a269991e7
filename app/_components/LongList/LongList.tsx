import { useVirtualizer } from '@tanstack/react-virtual';
import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { useScrollContext } from 'app/_components/ScrollAdjustableTabHeader';
import { panelAround } from 'app/_components/ScrollAdjustableTabHeader/panelOf';
import { useIsPainted } from 'app/_helpers/hooks/useIsPainted';
import styled from 'app/theme/styled';
import { type ReactNode, useCallback, useEffect, useLayoutEffect, useReducer, useRef, useState } from 'react';
import { useNavigationType } from 'react-router';
import { readListMemory, useListMemory } from './useListMemory';
import { useRowsInPlace } from './useRowsInPlace';
import { useSpaceAbove } from './useSpaceAbove';

/** The estimated height in pixels of rows that haven't been rendered yet. */
const USUAL_HEIGHT = 112;

/** How many rows are rendered beyond each edge of the screen. */
const ROWS_BEYOND = 3;

interface LongListProps<Item> {
  /** Identifies the list, so that its scroll position can be restored. */
  name: string;
  /** The accessible name. */
  label: string;
  items: readonly Item[];
  /** The open row. It is scrolled into view when the keyboard moves to it. */
  selectedId?: number;
  /** Called with the indexes of the first and last rendered row. */
  onView?: (first: number, last: number) => void;
  /** Renders a row. */
  children: (item: Item) => ReactNode;
}

/**
 * A virtual list: only the rows around the screen are rendered. When rows are added or removed elsewhere, the visible
 * ones keep their position, and returning to the list restores the scroll position. A row that throws leaves its
 * place empty.
 */
export function LongList<Item extends { id: number }>({
  name,
  label,
  items,
  selectedId,
  onView,
  children,
}: LongListProps<Item>) {
  const list = useRef<HTMLUListElement>(null);
  // With Back, the browser's scroll position is restored first, and the rows there are rendered first.
  const isReturn = useNavigationType() === 'POP';
  const { panelRef } = useScrollContext();
  const [known] = useState(() => readListMemory({ name, panel: panelRef.current, isReturn }));
  const mustFindPlace = isReturn && known.rows.length > 0;
  const isPainted = useIsPainted();
  const [isReady, setReady] = useState(!mustFindPlace && !known.isFirst);
  useLayoutEffect(() => {
    // The first rows after the app's start paint before anything is measured, unless they don't fill the panel.
    if (!known.isFirst || !fillsPanel(list.current)) setReady(true);
  }, [known]);
  const canMeasure = isReady || isPainted;
  const getPanel = useCallback(() => (canMeasure ? panelAround(list.current) : null), [canMeasure]);
  const [, rerender] = useReducer((count: number) => count + 1, 0);

  const measuredSpace = useSpaceAbove({ list, getPanel, items, known: known.spaceAbove });
  const spaceAbove = measuredSpace ?? 0;
  const rows = useVirtualizer<HTMLElement, HTMLElement, number>({
    count: items.length,
    getItemKey: useCallback((index: number) => items[index]?.id ?? 0, [items]),
    getScrollElement: getPanel,
    // Provides a size for the first render, before anything is measured.
    initialRect: canMeasure || !mustFindPlace ? known.panelSize : undefined,
    initialOffset: known.offset,
    estimateSize: () => USUAL_HEIGHT,
    scrollMargin: spaceAbove,
    initialMeasurementsCache: known.rows,
    overscan: isPainted ? ROWS_BEYOND : 0,
    useFlushSync: false,
  });
  useListMemory({ name, getPanel, spaceAbove, rows });
  useRowsInPlace({ items, spaceAbove: measuredSpace, getPanel, rows, rerender });

  const lastSelected = useRef(selectedId);
  useEffect(() => {
    if (lastSelected.current === selectedId) return;
    lastSelected.current = selectedId;
    const selected = rows.getVirtualItems().find(({ key }) => key === selectedId);
    if (!selected) return;
    rows.scrollToIndex(selected.index, { behavior: 'smooth' });
    if (list.current?.contains(document.activeElement)) {
      rows.elementsCache
        .get(selected.key)
        ?.querySelector<HTMLElement>('a, [tabindex]')
        ?.focus({ preventScroll: true });
    }
  }, [rows, selectedId]);

  const visibleRows = rows.getVirtualItems();
  const first = visibleRows[0]?.index ?? 0;
  const last = visibleRows.at(-1)?.index ?? 0;
  useEffect(() => onView?.(first, last), [onView, first, last]);

  const height = rows.getTotalSize();
  return (
    <StyledList
      ref={list}
      aria-label={label}
      style={{ height, paddingTop: (visibleRows[0]?.start ?? spaceAbove) - spaceAbove }}
    >
      {visibleRows.map(({ key, index }) => {
        const item = items[index];
        return (
          item && (
            <li
              key={key}
              ref={canMeasure ? rows.measureElement : undefined}
              data-index={index}
              aria-setsize={items.length}
              aria-posinset={index + 1}
            >
              <ErrorBoundary isSilent>{children(item)}</ErrorBoundary>
            </li>
          )
        );
      })}
    </StyledList>
  );
}

/** Whether the rendered rows reach the bottom of the screen. */
function fillsPanel(list: Element | null) {
  const end = list?.lastElementChild?.getBoundingClientRect().bottom;
  const panel = panelAround(list);
  return end !== undefined && panel !== null && end >= panel.getBoundingClientRect().bottom;
}

const StyledList = styled.ul`
  box-sizing: border-box;
  margin: 0;
  padding: 0;
  list-style: none;
`;
