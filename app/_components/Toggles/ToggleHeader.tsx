/*
 * Builds a bar of toggles from an array of definitions. ToggleHeader turns each definition into a
 * Toggle inside Toggles, which reads the selected index from the toggle context, so the order of
 * the array decides the index of a toggle. The `component` of a definition isn't rendered here.
 */
import type { TabBarProps } from 'app/_components/Tabs/TabBar';
import styled from 'app/theme/styled';
import type { ReactNode } from 'react';
import { Toggle } from './Toggle';
import { Toggles } from './Toggles';

export interface ToggleDefinition {
  id: string;
  label: ReactNode;
  /** A count beside the label. 0 and '' aren't shown. */
  badgeText?: string | number;
  onClick?: (id: string) => void;
  /** Shown below the bar while the toggle is selected. */
  component?: ReactNode;
}

interface ToggleHeaderProps extends Pick<TabBarProps, 'variant' | 'textColor'> {
  toggles?: readonly ToggleDefinition[] | null;
}

export function ToggleHeader({ toggles, variant, textColor }: ToggleHeaderProps) {
  // Without `toggles` the empty track still renders, but not the bar.
  return (
    <StyledTrack>
      {toggles && (
        <Toggles variant={variant} textColor={textColor}>
          {toggles.map(({ id, label, badgeText, onClick }) => (
            <Toggle key={id} label={label} badgeText={badgeText} onClick={() => onClick?.(id)} />
          ))}
        </Toggles>
      )}
    </StyledTrack>
  );
}

const StyledTrack = styled.div`
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[100]};
  box-shadow: ${({ theme }) => theme.shadow.inner};
`;
