import { TabPanel, useTabContext } from 'app/_components/Tabs';
import type { PanelProps } from 'app/_components/Tabs/TabPanel';
import { useEffect } from 'react';
import { useScrollContext } from './ScrollContext';

/** A tab's content in the scrolling panel. Switching tabs removes the previous tab's reload function. */
export function ScrollTabPanel(props: PanelProps) {
  const isSelected = useTabContext().selectedIndex === props.value;
  const { setReload } = useScrollContext();
  useEffect(() => {
    if (isSelected) setReload(null);
  }, [isSelected, setReload]);
  return <TabPanel {...props} />;
}
