import { css } from '@emotion/react';
import { Glyph } from 'app/_components/Icon/Glyph';
import { mouseOnly } from 'app/theme/mouseOnly';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';

interface Look {
  /** Whether the sidebar is wide enough for labels. */
  isexpanded: boolean;
}

const look = { shouldForwardProp: (name: string) => name !== 'isexpanded' };

/** The row of a link. Its buttons appear on hover or focus, and are always visible on phones and touch screens. */
export const StyledContainer = styled.div`
  position: relative;
  display: flex;
  align-items: center;
  width: 100%;
  height: 100%;
  white-space: nowrap;
  --room-for-actions: 3rem;
  ${({ theme }) =>
    mouseOnly(css`
      @media (not ${theme.mediaBreakpoints.mobile}) {
        &:not(:hover, :focus-within) {
          --room-for-actions: 1rem;
          .favoriteIcon,
          .editItemIcon {
            opacity: 0;
          }
        }
      }
    `)}
`;

export const StyledInnerContainer = styled.span`
  position: absolute;
  inset: 0 var(--room-for-actions) 0 15px;
  display: flex;
  align-items: center;
  pointer-events: none;
`;

export const StyledLabel = styled(T6, look)<Look>`
  margin-inline-start: ${({ isexpanded }) => (isexpanded ? '0.5rem' : '0.8rem')};
  overflow: hidden;
  text-overflow: ellipsis;
`;

export const StyledIcon = styled(Glyph, look)<Look>`
  font-size: ${({ isexpanded }) => (isexpanded ? '1rem' : '1.3rem')};
`;
