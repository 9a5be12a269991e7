/*
 * Lays out an icon, two lines of text and optional children in a row, with a colored edge that
 * tells whether the setting is in use.
 */
import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import { Icon } from 'app/_components/Icon';
import styled from 'app/theme/styled';
import { T5, T7 } from 'app/theme/typography';
import type { ReactNode } from 'react';

interface SettingCardProps {
  icon: IconDefinition;
  name: string;
  details: string;
  /** Highlights the edge of the card. */
  isInUse: boolean;
  /** Shown on hover. */
  children?: ReactNode;
}

/** A sign-in method or directory outside the app. */
export function SettingCard({ icon, name, details, isInUse, children }: SettingCardProps) {
  // React writes the boolean as the text "true" or "false", which the attribute selector in
  // StyledCard compares against.
  return (
    <StyledCard data-in-use={isInUse}>
      <Icon icon={icon} />
      <StyledTexts>
        <T5>{name}</T5>
        <T7>{details}</T7>
      </StyledTexts>
      {children}
    </StyledCard>
  );
}

/**
 * Only the starting edge has a border, so changing border-color recolors that edge alone.
 */
const StyledCard = styled.div`
  display: flex;
  align-items: center;
  padding: 0.5rem;
  border-inline-start: 5px solid ${({ theme }) => theme.color.neutral[400]};
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.light};
  &:not(:hover) > :nth-of-type(3) {
    opacity: 0;
  }
  &[data-in-use='true'] {
    border-color: ${({ theme }) => theme.color.accentText};
  }
`;

/**
 * Without min-width 0, a long unbroken name could not shrink below its own width.
 */
const StyledTexts = styled.div`
  display: flex;
  flex: 1;
  flex-direction: column;
  min-width: 0;
  overflow-wrap: anywhere;
`;
