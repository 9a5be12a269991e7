import type { PhraseId } from '__generated__/phrases';
import { Button } from 'app/_components/FormElements';
import { NoItemsInList } from 'app/_components/NoItemsInList';
import { ListEnd } from 'app/_views/ListViews/ListTypes/ListEnd';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { type ReactNode, useState } from 'react';
import { DashboardContent } from './DashboardContent';
import type { Dashboard } from './useDashboard';

const BLOCK_SIZE = 10;

interface RowsProps<Item> {
  items: readonly Item[];
  /** Renders a row. */
  children: (item: Item) => ReactNode;
}

interface DashboardListProps<Item> extends RowsProps<Item> {
  dashboard: Dashboard;
  /** The label of the button that loads the next page. */
  moreLabelId: PhraseId;
}

/** The rows of a dashboard, page by page. */
export function DashboardList<Item extends { id: number }>({
  dashboard,
  items,
  moreLabelId,
  children,
}: DashboardListProps<Item>) {
  return (
    <DashboardContent dashboard={dashboard}>
      {items.length > 0 ? <Rows items={items}>{children}</Rows> : <NoItemsInList />}
      <NextPage dashboard={dashboard} labelId={moreLabelId} />
    </DashboardContent>
  );
}

function Rows<Item extends { id: number }>({ items, children }: RowsProps<Item>) {
  const [blockOf] = useState(() => new Map<number, number>());
  return intoBlocks(items, blockOf).map((block, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a block is identified by its number
    <StyledBlock key={index}>
      {block.map((item) => (
        <li key={item.id}>{children(item)}</li>
      ))}
    </StyledBlock>
  ));
}

/**
 * Groups the rows into blocks. Each row stays in its first block, even if rows above it are removed: in another block
 * it would mount again and lose its expanded state.
 */
function intoBlocks<Item extends { id: number }>(items: readonly Item[], blockOf: Map<number, number>) {
  const blocks: Item[][] = [];
  let last = Math.max(0, ...items.map(({ id }) => blockOf.get(id) ?? 0));
  let index = 0;
  for (const item of items) {
    const known = blockOf.get(item.id) ?? -1;
    if (known >= index) index = known;
    else if (index === last && blocks[index]?.length === BLOCK_SIZE) index = last += 1;
    blockOf.set(item.id, index);
    blocks[index] = [...(blocks[index] ?? []), item];
  }
  return blocks;
}

function NextPage({ dashboard, labelId }: { dashboard: Dashboard; labelId: PhraseId }) {
  const { hasMore, loadingFetchMore, hasFailedToGrow, fetchMore } = dashboard;
  if (loadingFetchMore || hasFailedToGrow)
    return <ListEnd isLoading={loadingFetchMore} hasFailed={hasFailedToGrow} onRetry={fetchMore} />;
  return hasMore && <Button center text={<Translate id={labelId} />} onClick={fetchMore} />;
}

/** Lets the browser skip the layout of blocks that are off screen. */
const StyledBlock = styled.ul`
  content-visibility: auto;
  contain-intrinsic-size: auto ${BLOCK_SIZE * 8}rem;
  /* Leaves room for the shadows of the cards, which would be cut off. */
  margin: 0 -0.5rem;
  padding: 0 0.5rem;
  list-style: none;
`;
