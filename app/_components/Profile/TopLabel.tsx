import { SettingsColumn } from 'app/_components/Profile/SettingsColumn';
import styled from 'app/theme/styled';
import { T4 } from 'app/theme/typography';
import type { ReactNode } from 'react';

/** The heading of a profile tab, aligned with the content below. */
export function TopLabel({ label }: { label: ReactNode }) {
  return (
    <StyledColumn>
      <StyledLabel as="h2">{label}</StyledLabel>
    </StyledColumn>
  );
}

const StyledColumn = styled(SettingsColumn)`
  padding-bottom: 0;
`;

const StyledLabel = styled(T4)`
  display: block;
  margin: 0;
`;
