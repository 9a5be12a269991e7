import { useDrawerContext } from 'app/navigation/DrawerContext';
import type { ReactNode } from 'react';
import { DesktopSplitPane } from './DesktopSplitPane';
import { MobileSplitPane } from './MobileSplitPane';

export interface SplitPaneProps {
  listComponent: ReactNode;
  detailsComponent: ReactNode;
}

/** A list with the details of what is chosen in it: side by side, or one at a time on a phone. */
export function SplitPane(props: SplitPaneProps) {
  return useDrawerContext()?.isMobile ? <MobileSplitPane {...props} /> : <DesktopSplitPane {...props} />;
}
