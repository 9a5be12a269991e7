import { type ReactNode, useLayoutEffect, useRef } from 'react';

interface MasonryProps {
  /** `fitWidth` makes the grid as wide as its columns and centers it. */
  options?: { fitWidth?: boolean };
  children?: ReactNode;
}

/** A masonry layout: cards of equal width, each placed below the shortest column. */
export function Masonry({ options, children }: MasonryProps) {
  const grid = useRef<HTMLDivElement>(null);
  const { fitWidth = true } = options ?? {};

  // After every render, since the caller may have changed the cards.
  useLayoutEffect(() => {
    const element = grid.current;
    if (!element?.parentElement) return;
    const observer = new ResizeObserver(() => arrange(element, fitWidth));
    for (const watched of [element.parentElement, ...element.children]) observer.observe(watched);
    arrange(element, fitWidth);
    return () => observer.disconnect();
  });

  return (
    <div ref={grid} style={{ position: 'relative', margin: '0 auto' }}>
      {children}
    </div>
  );
}

function arrange(grid: HTMLElement, fitWidth: boolean) {
  const cards = [...grid.children].filter((card) => card instanceof HTMLElement);
  for (const { style } of cards) style.position = 'absolute';
  const columnWidth = cards[0] ? outerSize(cards[0]).width : 0;
  const available = grid.parentElement?.clientWidth ?? 0;
  const columns = Array.from({ length: Math.max(1, Math.floor(available / (columnWidth || 1))) }, () => 0);
  for (const card of cards) {
    const top = Math.min(...columns);
    const column = columns.indexOf(top);
    Object.assign(card.style, { top: `${top}px`, left: `${column * columnWidth}px` });
    columns[column] = top + outerSize(card).height;
  }
  const usedColumns = Math.min(columns.length, cards.length);
  grid.style.width = fitWidth ? `${usedColumns * columnWidth}px` : '100%';
  grid.style.height = `${Math.max(...columns)}px`;
}

/** Includes the margins, which separate the cards. */
function outerSize(card: HTMLElement) {
  const { marginTop, marginBottom, marginLeft, marginRight } = getComputedStyle(card);
  const sum = (...lengths: string[]) =>
    lengths.reduce((total, length) => total + (Number.parseFloat(length) || 0), 0);
  return {
    width: card.offsetWidth + sum(marginLeft, marginRight),
    height: card.offsetHeight + sum(marginTop, marginBottom),
  };
}
