import { css } from '@emotion/react';
import { faSpinner } from '@fortawesome/free-solid-svg-icons/faSpinner';
import { Glyph } from 'app/_components/Icon/Glyph';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { visuallyHidden } from 'app/theme/visuallyHidden';
import type { HTMLAttributes, ReactNode } from 'react';

interface LoaderProps extends HTMLAttributes<HTMLDivElement> {
  /** Twice the height of the spinner, in pixels. */
  size?: number;
  /** Part of the layout instead of centered over its parent. */
  isRelative?: boolean;
  text?: ReactNode;
  noPadding?: boolean;
  /** "span" inside a line of text. */
  as?: 'div' | 'span';
}

export function Loader({ size = 150, isRelative = false, text, noPadding = false, ...rest }: LoaderProps) {
  return (
    <StyledLoader role="status" isRelative={isRelative} noPadding={noPadding} {...rest}>
      <StyledSpinner size={size}>
        <Glyph icon={faSpinner} spin />
      </StyledSpinner>
      {text ? <T6>{text}</T6> : <StyledHiddenText>Loading</StyledHiddenText>}
    </StyledLoader>
  );
}

const StyledLoader = styled('div', {
  shouldForwardProp: (name) => name !== 'isRelative' && name !== 'noPadding',
})<{ isRelative: boolean; noPadding: boolean }>`
  display: flex;
  align-items: center;
  justify-content: center;
  ${({ isRelative, noPadding }) =>
    isRelative
      ? css`
          position: relative;
          margin: ${noPadding ? 0 : '1rem'} 0;
        `
      : css`
          position: absolute;
          top: 50%;
          left: 50%;
          transform: translate(-50%, -50%);
          z-index: 15;
        `}
`;

const StyledSpinner = styled('span', { shouldForwardProp: (name) => name !== 'size' })<{ size: number }>`
  display: flex;
  margin-inline-end: 0.5rem;
  font-size: ${({ size }) => size / 2}px;
  /* The first loader of a page renders before the theme has loaded. */
  color: ${({ theme }) => theme.color?.neutral[600] ?? 'CanvasText'};
`;

const StyledHiddenText = styled.span`
  ${visuallyHidden}
`;
