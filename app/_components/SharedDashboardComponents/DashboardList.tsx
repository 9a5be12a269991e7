import type { PhraseId } from '__generated__/phrases';
import { Button } from 'app/_components/FormElements';
import { NoItemsInList } from 'app/_components/NoItemsInList';
import { ListEnd } from 'app/_views/ListViews/ListTypes/ListEnd';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import type { ReactNode } from 'react';
import { DashboardContent } from './DashboardContent';
import type { Dashboard } from './useDashboard';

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
        <StyledRows>
          {items.map((item) => (
            <li key={item.id}>{children(item)}</li>
          ))}
        </StyledRows>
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

/** However long the list, the browser only looks after the rows around the screen. */
const StyledRows = styled.ul`
  margin: 0;
  padding: 0;
  list-style: none;
  > li {
    content-visibility: auto;
    contain-intrinsic-size: auto 8rem;
    /* Leaves room for the shadow of the card, which would be cut off. */
    margin: 0 -0.5rem;
    padding: 0 0.5rem;
  }
`;
