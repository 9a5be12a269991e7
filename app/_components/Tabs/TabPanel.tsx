import styled from 'app/theme/styled';
import type { ReactNode } from 'react';
import { useTabContext } from './TabContext';

export interface PanelProps {
  /** The index of the item that shows this panel. */
  value: number;
  children?: ReactNode;
}

/** The content of one tab; it starts afresh whenever the tab is selected. */
export function TabPanel({ value, children }: PanelProps) {
  const { selectedIndex } = useTabContext();
  return selectedIndex === value ? <StyledPanel role="tabpanel">{children}</StyledPanel> : null;
}

export const StyledPanel = styled.div`
  width: 100%;
  height: 100%;
`;
