/*
 * Sets an icon beside a text in a shaded box, as NoContent does for its message.
 */
import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import { Glyph } from 'app/_components/Icon/Glyph';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import type { ReactNode } from 'react';

/** A shaded line that explains the content around it. */
export const Notice = ({ icon, children }: { icon: IconDefinition; children: ReactNode }) => (
  <StyledNotice as="div">
    <Glyph icon={icon} />
    <span>{children}</span>
  </StyledNotice>
);

/**
 * A minimum height rather than a fixed one lets the box grow when the text wraps. The 2.5rem
 * include the padding because of border-box.
 */
const StyledNotice = styled(T6)`
  display: flex;
  align-items: center;
  gap: 0.5rem;
  box-sizing: border-box;
  min-height: 2.5rem;
  padding: 0.5rem 0.75rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[50]};
`;
