import KitTabs, { type TabsProps } from '@mui/material/Tabs';
import { placeInBar } from 'app/_components/Tabs/Tabs';
import styled from 'app/theme/styled';
import { useToggleContext } from './ToggleContext';

/** The segmented bar of toggles. A toggle's index is its place among the children. */
export function Toggles({ children, ...rest }: TabsProps) {
  const { selectedIndex, setSelectedIndex } = useToggleContext();
  return (
    <StyledToggles
      value={placeInBar(selectedIndex, children)}
      onChange={(_event, index: number) => setSelectedIndex(index)}
      {...rest}
    >
      {children}
    </StyledToggles>
  );
}

const StyledToggles = styled(KitTabs)`
  min-height: 2.5rem;
  .MuiTabs-list {
    height: 100%;
  }
  .MuiTabs-indicator {
    display: none;
  }
`;
