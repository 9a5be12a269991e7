import styled from 'app/theme/styled';
import { type ReactNode, useState } from 'react';
import { useTabContext } from './TabContext';

export interface PanelProps {
  /** The index of the item that shows this panel. */
  value: number;
  /** Keeps the content mounted while other tabs are selected. */
  isKept?: boolean;
  children?: ReactNode;
}

/** The content of a tab. Unless `isKept` is set, it mounts again each time the tab is selected. */
export function TabPanel({ value, isKept = false, children }: PanelProps) {
  const isSelected = useTabContext().selectedIndex === value;
  const [wasShown, setWasShown] = useState(isSelected);
  if (isSelected && !wasShown) setWasShown(true);
  if (!isSelected && !(isKept && wasShown)) return null;
  return (
    <StyledPanel role="tabpanel" hidden={!isSelected}>
      {children}
    </StyledPanel>
  );
}

export const StyledPanel = styled.div`
  width: 100%;
  height: 100%;
`;
