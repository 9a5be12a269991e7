import styled from 'app/theme/styled';
import type { Styles } from './legacyKit';

/** @deprecated A divider for the legacy screens. */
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
