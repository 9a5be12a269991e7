import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { useDrawerContext } from 'app/navigation/DrawerContext';
import type { ReactNode } from 'react';
import { useLocation } from 'react-router';
import { DesktopSplitPane } from './DesktopSplitPane';
import { MobileSplitPane } from './MobileSplitPane';

export interface SplitPaneProps {
  listComponent: ReactNode;
  detailsComponent: ReactNode;
}

/**
 * A list and the details of its selected item: side by side, or one at a time on a phone. An error in one doesn't
 * affect the other.
 */
export function SplitPane({ listComponent, detailsComponent }: SplitPaneProps) {
  const { pathname } = useLocation();
  const Pane = useDrawerContext()?.isMobile ? MobileSplitPane : DesktopSplitPane;
  return (
    <Pane
      listComponent={<ErrorBoundary resetKey={pathname}>{listComponent}</ErrorBoundary>}
      detailsComponent={<ErrorBoundary resetKey={pathname}>{detailsComponent}</ErrorBoundary>}
    />
  );
}
