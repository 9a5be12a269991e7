/*
 * Gives the legacy header bar a fixed height of 51px, with a class name that replaces one passed
 * in.
 */
import { SubHeader as Bar } from 'app/_components/LegacyLayout';
import styled from 'app/theme/styled';
import type { ComponentProps } from 'react';

/** The header of a management screen. */
export const SubHeader = (props: ComponentProps<typeof Bar>) => (
  <StyledBar {...props} className="widescreen-dashboard-subheader" />
);

const StyledBar = styled(Bar)`
  flex: none;
  min-width: 384px;
  height: 51px;
`;
