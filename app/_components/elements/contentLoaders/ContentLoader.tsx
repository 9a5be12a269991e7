import { keyframes } from '@emotion/react';
import styled from 'app/theme/styled';

interface ContentLoaderProps {
  width?: string;
  height?: string;
  /** For dark backgrounds. */
  secondary?: boolean;
}

/** A placeholder for text that is loading. */
export function ContentLoader({ width = '13rem', height = '1rem', secondary = false }: ContentLoaderProps) {
  return <StyledBar aria-hidden="true" secondary={secondary} style={{ width, height }} />;
}

const shimmer = keyframes`from { background-position-x: 150%; } to { background-position-x: -50%; }`;

const StyledBar = styled('div', { shouldForwardProp: (name) => name !== 'secondary' })<{
  secondary: boolean;
}>`
  max-width: 100%;
  border-radius: 4px;
  ${({ theme: { color }, secondary }) => {
    const [ground, shine] = secondary
      ? [color.neutral[500], color.neutral[300]]
      : [color.neutral[200], color.neutral[50]];
    return `background: ${ground} linear-gradient(90deg, ${ground}, ${shine}, ${ground}) 150% 0 / 50% 100% no-repeat;`;
  }}
  animation: ${shimmer} 1.5s ease-in-out infinite;
`;
