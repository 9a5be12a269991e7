import KitTabs, { type TabsProps } from '@mui/material/Tabs';
import styled from 'app/theme/styled';
import { Children } from 'react';
import { useTabContext } from './TabContext';

/** The underlined bar of tabs. A tab's index is its place among the children. */
export function Tabs({ children, ...rest }: TabsProps) {
  const { selectedIndex, setSelectedIndex } = useTabContext();
  return (
    <StyledTabs
      value={placeInBar(selectedIndex, children)}
      onChange={(_event, index: number) => setSelectedIndex(index)}
      {...rest}
    >
      {children}
    </StyledTabs>
  );
}

/** The kit's bar takes `false` for no selection and complains about an item that isn't there. */
export function placeInBar(selectedIndex: number | undefined, items: TabsProps['children']) {
  const isInBar = selectedIndex !== undefined && selectedIndex < Children.toArray(items).length;
  return isInBar ? selectedIndex : false;
}

const StyledTabs = styled(KitTabs)`
  min-height: 2rem;
  .MuiTabs-indicator {
    background: ${({ theme: { color }, textColor }) =>
      textColor === 'secondary' ? color.menuAccent : color.accentText};
  }
`;
