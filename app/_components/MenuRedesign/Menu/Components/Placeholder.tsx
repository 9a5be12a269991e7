/*
 * Fills the menu's space with 60 loader rows of varying width and cuts off those that don't fit.
 */
import { ContentLoader } from 'app/_components/elements/contentLoaders/ContentLoader';
import styled from 'app/theme/styled';
import { useState } from 'react';

const ROWS = 60;

/** A skeleton shown while the menu loads. */
export function Placeholder() {
  // Kept in state so that a new render doesn't change the widths. They range from 80 to 200 px: a
  // random 0.5 gives 80 + 60 = 140.
  const [widths] = useState(() => Array.from({ length: ROWS }, () => 80 + Math.round(Math.random() * 120)));
  return (
    <StyledPlaceholder>
      {widths.map((width, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the order never changes
        <StyledRow key={index}>
          <ContentLoader secondary width={`${width}px`} />
        </StyledRow>
      ))}
    </StyledPlaceholder>
  );
}

const StyledPlaceholder = styled.div`
  height: 100%;
  overflow: hidden;
`;

const StyledRow = styled.div`
  display: flex;
  align-items: center;
  height: 33px;
  padding-left: 22px;
`;
