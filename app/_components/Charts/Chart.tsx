import { Loader } from 'app/_components/elements';
import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import styled from 'app/theme/styled';
import { type ReactNode, Suspense } from 'react';

export const CHART_HEIGHT = 300;

/** A container with a fixed height, so that the layout doesn't shift while the charting library loads. */
export function Chart({ children }: { children: ReactNode }) {
  return (
    <StyledChart dir="ltr">
      <ErrorBoundary>
        <Suspense fallback={<Loader size={50} />}>{children}</Suspense>
      </ErrorBoundary>
    </StyledChart>
  );
}

const StyledChart = styled.div`
  position: relative;
  width: 100%;
  height: ${CHART_HEIGHT}px;
`;
