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
  /** Draws one row. */
  children: (item: Item) => ReactNode;
}

interface DashboardListProps<Item> extends RowsProps<Item> {
  dashboard: Dashboard;
  /** The caption of the button that loads the next page. */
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
  return intoBlocks(items, blockOf).map((block, place) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a block is nothing but its number
    <StyledBlock key={place}>
      {block.map((item) => (
        <li key={item.id}>{children(item)}</li>
      ))}
    </StyledBlock>
  ));
}

/**
 * Each row stays in the block that it once came in, whoever leaves the list above it: in another one it would be drawn
 * anew, and fold what was unfolded.
 */
function intoBlocks<Item extends { id: number }>(items: readonly Item[], blockOf: Map<number, number>) {
  const blocks: Item[][] = [];
  let last = Math.max(0, ...items.map(({ id }) => blockOf.get(id) ?? 0));
  let place = 0;
  for (const item of items) {
    const known = blockOf.get(item.id) ?? -1;
    if (known >= place) place = known;
    else if (place === last && blocks[place]?.length === BLOCK_SIZE) place = last += 1;
    blockOf.set(item.id, place);
    blocks[place] = [...(blocks[place] ?? []), item];
  }
  return blocks;
}

function NextPage({ dashboard, labelId }: { dashboard: Dashboard; labelId: PhraseId }) {
  const { hasMore, loadingFetchMore, hasFailedToGrow, fetchMore } = dashboard;
  if (loadingFetchMore || hasFailedToGrow)
    return <ListEnd isLoading={loadingFetchMore} hasFailed={hasFailedToGrow} onRetry={fetchMore} />;
  return hasMore && <Button center text={<Translate id={labelId} />} onClick={fetchMore} />;
}

/** However long the list, the browser only looks after the blocks around the screen. */
const StyledBlock = styled.ul`
  content-visibility: auto;
  contain-intrinsic-size: auto ${BLOCK_SIZE * 8}rem;
  /* Leaves room for the shadows of the cards, which would be cut off. */
  margin: 0 -0.5rem;
  padding: 0 0.5rem;
  list-style: none;
`;
