import styled from 'app/theme/styled';
import type { Styles } from './olderKit';

/** @deprecated A line between the parts of an older screen. */
export function HorizontalLine({ styles }: { styles?: Styles }) {
  return <StyledLine style={styles} />;
}

const StyledLine = styled.hr`
  height: 1px;
  margin: 1em 0;
  padding: 0;
  border: 0;
  background: #666;
`;
