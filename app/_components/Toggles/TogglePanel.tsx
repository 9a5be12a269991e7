import { type PanelProps, StyledPanel } from 'app/_components/Tabs/TabPanel';
import { useToggleContext } from './ToggleContext';

/** The content of a toggle. It mounts again each time the toggle is selected. */
export function TogglePanel({ value, children }: PanelProps) {
  const { selectedIndex } = useToggleContext();
  return selectedIndex === value ? <StyledPanel role="tabpanel">{children}</StyledPanel> : null;
}
