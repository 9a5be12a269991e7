import { css, keyframes } from '@emotion/react';
import styled from 'app/theme/styled';
import type { HTMLAttributes } from 'react';

interface ProgressProps extends HTMLAttributes<HTMLDivElement> {
  /** The progress in percent. */
  value?: number;
  /** "indeterminate" if the progress is unknown. */
  variant?: 'determinate' | 'indeterminate';
  error?: boolean;
}

export function Progress({ value = 0, variant = 'determinate', error = false, ...track }: ProgressProps) {
  const isMeasured = variant === 'determinate';
  const filled = Math.min(100, Math.max(0, value));
  return (
    <StyledTrack
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={isMeasured ? Math.round(filled) : undefined}
      isFailed={error}
      {...track}
    >
      {isMeasured ? <StyledBar style={{ width: `${filled}%` }} /> : <StyledRunningBar />}
    </StyledTrack>
  );
}

const run = keyframes`
  from { inset-inline-start: -40%; }
  to { inset-inline-start: 100%; }
`;

const StyledTrack = styled('div', { shouldForwardProp: (name) => name !== 'isFailed' })<{
  isFailed: boolean;
}>`
  position: relative;
  width: 100%;
  height: 0.5rem;
  border-radius: 6px;
  overflow: hidden;
  ${({ theme, isFailed }) => css`
    background: ${theme.color.neutral[isFailed ? 600 : 200]};
    color: ${isFailed ? theme.color.neutral[600] : theme.color.accentText};
  `}
`;

const StyledBar = styled.div`
  height: 100%;
  border-radius: 6px;
  background: currentColor;
  transition: width 0.4s linear;
`;

const StyledRunningBar = styled(StyledBar)`
  position: absolute;
  width: 40%;
  animation: ${run} 1.5s ease-in-out infinite;
`;
