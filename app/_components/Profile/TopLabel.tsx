import styled from 'app/theme/styled';
import { T4 } from 'app/theme/typography';
import type { ReactNode } from 'react';

/** The heading of one of the profile's tabs. */
export function TopLabel({ label }: { label: ReactNode }) {
  return <StyledLabel as="h2">{label}</StyledLabel>;
}

const StyledLabel = styled(T4)`
  display: block;
  margin: 0;
  padding: 0.5rem 0 0 0.5rem;
`;
