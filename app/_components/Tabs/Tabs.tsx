import styled from 'app/theme/styled';
import { TabBar, type TabBarProps } from './TabBar';
import { useTabContext } from './TabContext';

/** The underlined tab bar. The index of a tab is its position among the children. */
export function Tabs(props: TabBarProps) {
  const { selectedIndex, setSelectedIndex } = useTabContext();
  return (
    <StyledTabs value={selectedIndex} onChange={(_event, index) => setSelectedIndex(index)} {...props} />
  );
}

const StyledTabs = styled(TabBar)`
  display: flex;
  min-height: 2rem;
`;
