/*
 * Lays out an icon and a short text in one row, as the common look of the draft's status messages.
 */
import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import { Glyph } from 'app/_components/Icon/Glyph';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import type { ReactNode } from 'react';

interface StatusItemProps {
  icon: IconDefinition;
  /** The icon's color. */
  color: string;
  children: ReactNode;
}

export function StatusItem({ icon, color, children }: StatusItemProps) {
  return (
    <StyledItem>
      <Glyph icon={icon} color={color} />
      <T6>{children}</T6>
    </StyledItem>
  );
}

/**
 * Keeps the text on one line, since the header places the status in a narrow corner beside other
 * controls.
 */
const StyledItem = styled.span`
  display: flex;
  align-items: center;
  gap: 0.375rem;
  white-space: nowrap;
`;
