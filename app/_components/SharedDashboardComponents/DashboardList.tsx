import type { PhraseId } from '__generated__/phrases';
import { Button } from 'app/_components/FormElements';
import { NoItemsInList } from 'app/_components/NoItemsInList';
import { ListEnd } from 'app/_views/ListViews/ListTypes/ListEnd';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { chunk } from 'es-toolkit';
import type { ReactNode } from 'react';
import { DashboardContent } from './DashboardContent';
import type { Dashboard } from './useDashboard';

const BLOCK_SIZE = 10;

interface DashboardListProps<Item> {
  dashboard: Dashboard;
  items: readonly Item[];
  /** The caption of the button that loads the next page. */
  moreLabelId: PhraseId;
  /** Draws one row. */
  children: (item: Item) => ReactNode;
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
      {items.length > 0 ? (
        chunk(items, BLOCK_SIZE).map((block, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a block is nothing but a place in the list
          <StyledBlock key={place}>
            {block.map((item) => (
              <li key={item.id}>{children(item)}</li>
            ))}
          </StyledBlock>
        ))
      ) : (
        <NoItemsInList />
      )}
      <NextPage dashboard={dashboard} labelId={moreLabelId} />
    </DashboardContent>
  );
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
