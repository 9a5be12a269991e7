/*
 * Lays out a bar of toggles above an area that takes up the remaining height. The bar and the
 * panels sit in one context provider, and a toggle belongs to its panel by its position in the
 * array: the third toggle goes with the panel of value 2.
 */
import styled from 'app/theme/styled';
import type { ReactNode } from 'react';
import { ToggleContextProvider } from './ToggleContext';
import { type ToggleDefinition, ToggleHeader } from './ToggleHeader';
import { TogglePanel } from './TogglePanel';

interface ToggleContentViewProps {
  /** With `null`, shows `contentComponent` instead of panels. */
  toggles?: readonly ToggleDefinition[] | null;
  defaultSelected?: number;
  contentComponent?: ReactNode;
}

/** A bar of toggles with the selected panel below. */
export function ToggleContentView({
  toggles = [],
  defaultSelected = 0,
  contentComponent,
}: ToggleContentViewProps) {
  // Only undefined triggers the default of an empty array, which gives no panels. Null is kept and
  // selects contentComponent below.
  return (
    <StyledView>
      <ToggleContextProvider defaultSelected={defaultSelected}>
        <ToggleHeader toggles={toggles} variant="fullWidth" textColor="primary" />
        <StyledContent>
          {toggles
            ? toggles.map(({ id, component }, index) => (
                <TogglePanel key={id} value={index}>
                  {component}
                </TogglePanel>
              ))
            : contentComponent}
        </StyledContent>
      </ToggleContextProvider>
    </StyledView>
  );
}

const StyledView = styled.div`
  display: flex;
  flex-direction: column;
  height: 100%;
`;

/**
 * The zero minimum lets this area become shorter than its content instead of stretching the view.
 */
const StyledContent = styled.div`
  flex: 1;
  min-height: 0;
`;
