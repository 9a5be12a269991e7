import { TabBar, type TabBarProps } from 'app/_components/Tabs/TabBar';
import styled from 'app/theme/styled';
import { useToggleContext } from './ToggleContext';

/** The segmented bar of toggles. The index of a toggle is its position among the children. */
export function Toggles(props: TabBarProps) {
  const { selectedIndex, setSelectedIndex } = useToggleContext();
  return (
    <StyledToggles value={selectedIndex} onChange={(_event, index) => setSelectedIndex(index)} {...props} />
  );
}

const StyledToggles = styled(TabBar)`
  display: flex;
  min-height: 2.5rem;
`;
