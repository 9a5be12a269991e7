/*
 * Draws an outline with a handle at each corner over an image and resizes the image as a handle is
 * dragged. The frame is rendered through a portal into the parent of the editor's element, and its
 * bounds are measured from that same parent. A drag writes straight to the image's style, not to
 * state; the ResizeObserver then notices the new size and moves the frame after it.
 */
import type { Engine } from 'app/_components/FormElements/RichTextEditor/engine/createEngine';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import styled from 'app/theme/styled';
import { type PointerEvent, useLayoutEffect, useState } from 'react';
import { createPortal } from 'react-dom';

const MIN_WIDTH = 20;

interface ImageFrameProps {
  image: HTMLImageElement;
  engine: Engine;
  /** Called when the image is no longer in the text. */
  onGone: () => void;
}

/** A frame around the selected image, with corners that resize it. */
export function ImageFrame({ image, engine, onGone }: ImageFrameProps) {
  const [bounds, setBounds] = useState({});
  const latestGone = useLatest(onGone);
  const scroller = engine.element.parentElement as HTMLElement;

  useLayoutEffect(() => {
    const follow = () => {
      // Taking the image out of the document shrinks its observed size to zero, so the observer
      // gets here once more.
      if (!image.isConnected) return latestGone.current();
      const around = scroller.getBoundingClientRect();
      const { left, top, width, height } = image.getBoundingClientRect();
      const { scrollLeft, scrollTop } = scroller;
      // Turns viewport coordinates into coordinates of the scrolled content. With the scroller at
      // top 100 and scrolled by 300, an image at top 150 gets 150 - 100 + 300 = 350.
      setBounds({ left: left - around.left + scrollLeft, top: top - around.top + scrollTop, width, height });
    };
    follow();
    const observer = new ResizeObserver(follow);
    observer.observe(image);
    return () => observer.disconnect();
  }, [image, scroller, latestGone]);

  return createPortal(
    <StyledFrame style={bounds}>
      {CORNERS.map(([vertical, horizontal, cursor]) => (
        <StyledHandle
          key={vertical + horizontal}
          style={{ [vertical]: HANDLE_OFFSET, [horizontal]: HANDLE_OFFSET, cursor }}
          onPointerDown={(event) => {
            event.preventDefault();
            // Otherwise the pointerdown listener that ImageMenu has on the document would see a
            // target other than the image and close the menu, and this frame with it.
            event.stopPropagation();
            // The handle keeps getting moves when the pointer runs ahead of it, and resize takes
            // the capture as the sign of a drag.
            event.currentTarget.setPointerCapture(event.pointerId);
          }}
          onPointerMove={(event) => resize(event, image, horizontal === 'left' ? -1 : 1)}
          // Makes the whole drag one undo step.
          onPointerUp={() => engine.change(() => undefined)}
        />
      ))}
    </StyledFrame>,
    scroller,
  );
}

/**
 * Half of the handle's 0.6rem, so that each handle is centered on its corner.
 */
const HANDLE_OFFSET = '-0.3rem';
const CORNERS = [
  ['top', 'left', 'nwse-resize'],
  ['top', 'right', 'nesw-resize'],
  ['bottom', 'left', 'nesw-resize'],
  ['bottom', 'right', 'nwse-resize'],
] as const;

/**
 * Adds the movement since the last event to the current width. On a left corner, moving 5px to the
 * left makes a 200px image 200 + (-1 * -5) = 205px wide. Widths out of range are skipped, and
 * without a parent the limit is 0, so nothing changes.
 */
function resize(event: PointerEvent, image: HTMLImageElement, direction: 1 | -1) {
  if (!event.currentTarget.hasPointerCapture(event.pointerId)) return;
  const width = Math.round(image.width + direction * event.movementX);
  if (width < MIN_WIDTH || width > (image.parentElement?.clientWidth ?? 0)) return;
  // A height left in an attribute or the style would distort the image. Without one, it follows
  // from the width.
  image.removeAttribute('width');
  image.removeAttribute('height');
  image.style.height = '';
  image.style.width = `${width}px`;
}

const StyledFrame = styled.div`
  position: absolute;
  box-sizing: border-box;
  outline: 2px solid ${({ theme }) => theme.color.accentText};
  pointer-events: none;
`;

/**
 * Turns pointer events back on, which the frame lets through to the image. Without touch-action
 * none, a touch drag would scroll and cancel the pointer.
 */
const StyledHandle = styled.div`
  position: absolute;
  width: 0.6rem;
  height: 0.6rem;
  background: ${({ theme }) => theme.color.primary};
  pointer-events: auto;
  touch-action: none;
`;
