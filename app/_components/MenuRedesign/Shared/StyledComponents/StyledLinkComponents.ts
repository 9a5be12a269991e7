import { css } from '@emotion/react';
import { Glyph } from 'app/_components/Icon/Glyph';
import { hoverOnly } from 'app/theme/hoverOnly';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';

interface Look {
  /** The sidebar is wide enough for labels. */
  isexpanded: boolean;
}

const look = { shouldForwardProp: (name: string) => name !== 'isexpanded' };

/** The row of a link. What may be done with the link shows while the pointer or the focus is in the row. */
export const StyledContainer = styled.div`
  position: relative;
  display: flex;
  align-items: center;
  width: 100%;
  height: 100%;
  white-space: nowrap;
  .favoriteIcon,
  .editItemIcon {
    opacity: 0;
  }
  &:focus-within .favoriteIcon,
  &:focus-within .editItemIcon {
    opacity: 1;
  }
  ${hoverOnly(css`
    &:hover .favoriteIcon,
    &:hover .editItemIcon {
      opacity: 1;
    }
  `)}
`;

export const StyledInnerContainer = styled.span`
  position: absolute;
  inset: 0 1rem 0 15px;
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
