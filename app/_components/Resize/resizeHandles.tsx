/*
 * Draws the grips for resizing panes and drawers, each with two thin lines. The components do no
 * resizing themselves: they spread the received attributes onto the element, so the parent
 * supplies the pointer and keyboard handlers. The drawer and sidebar variants extend the basic
 * handle and override only what differs.
 */
import { css } from '@emotion/react';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import type { HTMLAttributes } from 'react';

/** The width and height of a handle in pixels. */
export const drawerSize = [8, 80] as const;

type HandleProps = HTMLAttributes<HTMLDivElement>;

/** The handle at the right edge of a pane. */
export function RightHandle(props: HandleProps) {
  return (
    <StyledRightHandle {...props}>
      <StyledLine />
      <StyledLine />
    </StyledRightHandle>
  );
}

/** The handle of the right drawer, placed where the drawer's visible part starts. */
export function RightDrawerHandle({ overlapWidth, ...props }: HandleProps & { overlapWidth: number }) {
  // Subtracts the handle's width so that its right edge meets the visible part: an overlap of 300
  // puts it at 292. The style comes after the spread props and replaces any style passed in.
  return (
    <StyledRightDrawerHandle {...props} style={{ left: overlapWidth - drawerSize[0] }}>
      <StyledLine />
      <StyledLine />
    </StyledRightDrawerHandle>
  );
}

/** The handle of the sidebar, light on its dark background. */
export function SidebarRightHandle(props: HandleProps) {
  return (
    <StyledSidebarRightHandle {...props}>
      <StyledAlternateLine />
      <StyledAlternateLine />
    </StyledSidebarRightHandle>
  );
}

/**
 * At the default font size, 0.25rem is 4 pixels, half the width, so the handle straddles the
 * pane's edge. It is invisible until hovered, pressed or focused. Without touch-action none, the
 * browser could take a drag on a touch screen for scrolling and cancel the pointer events.
 */
const StyledRightHandle = styled.div`
  position: absolute;
  left: calc(100% - 0.25rem);
  top: 50%;
  z-index: 100;
  display: flex;
  align-items: center;
  justify-content: space-evenly;
  width: ${drawerSize[0]}px;
  height: ${drawerSize[1]}px;
  border-radius: 0.25rem;
  background: ${({ theme }) => theme.color.neutral[600]};
  cursor: ew-resize;
  opacity: 0;
  ${focusRing}
  touch-action: none;
  transform: translateY(-50%);
  transition: opacity 0.3s ease;
  &:hover,
  &:active,
  &:focus-visible {
    opacity: 0.8;
  }
  /* Touch screens can't hover, and need a larger target. */
  @media (pointer: coarse) {
    opacity: 0.8;
    &::before {
      content: '';
      position: absolute;
      inset: 0 -1rem;
    }
  }
`;

/**
 * Stays visible at rest, unlike the basic handle. The left position set here by the base is
 * overridden inline by the component.
 */
const StyledRightDrawerHandle = styled(StyledRightHandle)`
  border-radius: 0.25rem 0 0 0.25rem;
  opacity: 0.8;
`;

/**
 * The inherited left must be reset, since with left, width and right all set, right would be
 * ignored in left-to-right text.
 */
const StyledSidebarRightHandle = styled(StyledRightHandle)`
  left: auto;
  right: 2px;
  background: ${({ theme }) => theme.color.neutral[100]};
  &:hover,
  &:active,
  &:focus-visible {
    opacity: 1;
  }
`;

/**
 * The height is a share of the handle, so 40% of 80 pixels gives lines of 32.
 */
const line = css`
  width: 1px;
  height: 40%;
`;

const StyledLine = styled.span`
  ${line}
  background: ${({ theme }) => theme.color.white};
`;

const StyledAlternateLine = styled.span`
  ${line}
  background: ${({ theme }) => theme.color.neutral[600]};
`;
