/*
 * Styles the parts of a file card: the frame, the row with icon and names, and the caption below
 * it. The rows rely on each other's flex settings to shorten long names, and colors come from the
 * theme.
 */
import { css } from '@emotion/react';
import { Icon } from 'app/_components/Icon';
import { fadeIn } from 'app/theme/fadeIn';
import styled from 'app/theme/styled';
import { T6, T7 } from 'app/theme/typography';

/** The card of a file, for both modes. */

export const StyledCard = styled.div`
  margin-bottom: 0.5rem;
  border-radius: 0.375rem;
  overflow: hidden;
  user-select: none;
  animation: ${fadeIn} 350ms;
  ${({ theme }) => css`
    border: 2px solid ${theme.color.neutral[200]};
    background: ${theme.color.white};
    box-shadow: ${theme.shadow.light};
    color: ${theme.color.neutral[600]};
  `}
`;

/**
 * The border depends on a preceding sibling, so a row that comes first in its card has none.
 */
export const StyledNameRow = styled.div`
  display: flex;
  align-items: center;
  min-height: 2.5rem;
  /* Only below a preview. */
  * + & {
    border-top: 2px solid ${({ theme }) => theme.color.neutral[200]};
  }
`;

/**
 * Keeps its size when a long name takes up the row.
 */
export const StyledFileIcon = styled(Icon)`
  flex: none;
  color: ${({ theme }) => theme.color.accentText};
`;

/**
 * A flex item is by default at least as wide as its content. The zero minimum lets it shrink,
 * without which the ellipsis of a long name wouldn't appear.
 */
export const StyledNames = styled.div`
  display: flex;
  flex: 1;
  flex-direction: column;
  min-width: 0;
  padding: 0.25rem 0;
`;

export const StyledName = styled(T6)`
  overflow: hidden;
  text-overflow: ellipsis;
  white-space: nowrap;
`;

export const StyledSize = styled(T7)`
  color: ${({ theme }) => theme.color.neutral[500]};
`;

/** Aligned with the file's name. */
export const StyledCaption = styled.div`
  padding: 0 0.5rem 0.5rem 2.5rem;
  overflow-wrap: anywhere;
  user-select: text;
`;
