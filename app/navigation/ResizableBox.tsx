import { RightHandle } from 'app/_components/Resize/resizeHandles';
import styled from 'app/theme/styled';
import {
  type ComponentType,
  type HTMLAttributes,
  type KeyboardEvent,
  type PointerEvent,
  type ReactNode,
  useState,
} from 'react';

const KEY_STEP = 20;

interface ResizableBoxProps {
  width: number;
  minWidth: number;
  maxWidth: number;
  /** The edge that can be dragged. */
  edge: 'left' | 'right';
  /** The handle at that edge. Must be a stable component. */
  Handle?: ComponentType<HTMLAttributes<HTMLDivElement>>;
  label: string;
  /** Called once when the drag ends. */
  onResize: (width: number) => void;
  className?: string;
  children: ReactNode;
}

/** A box that the member can resize by dragging an edge, or with the arrow keys. */
export function ResizableBox({
  width,
  minWidth,
  maxWidth,
  edge,
  Handle = RightHandle,
  label,
  onResize,
  className,
  children,
}: ResizableBoxProps) {
  const [dragged, setDragged] = useState<number | null>(null);
  const shownWidth = dragged ?? width;
  const within = (next: number) => Math.max(minWidth, Math.min(maxWidth, next));
  const outwards = edge === 'right' ? 1 : -1;

  const startDrag = (start: PointerEvent<HTMLDivElement>) => {
    const handle = start.currentTarget;
    handle.setPointerCapture(start.pointerId);
    const from = widthAround(handle);
    let latest = from;
    const move = (event: globalThis.PointerEvent) => {
      latest = within(from + (event.clientX - start.clientX) * outwards);
      setDragged(latest);
    };
    const end = () => {
      handle.removeEventListener('pointermove', move);
      setDragged(null);
      onResize(latest);
    };
    handle.addEventListener('pointermove', move);
    handle.addEventListener('lostpointercapture', end, { once: true });
  };

  const resizeByKey = ({ key, currentTarget }: KeyboardEvent<HTMLElement>) => {
    const steps = { ArrowRight: outwards, ArrowLeft: -outwards }[key];
    if (steps) onResize(within(widthAround(currentTarget) + steps * KEY_STEP));
  };

  return (
    <StyledBox className={className} style={{ width: shownWidth }} data-dragging={dragged !== null}>
      {children}
      <Handle
        role="separator"
        aria-label={label}
        aria-orientation="vertical"
        aria-valuenow={Math.round(shownWidth)}
        aria-valuemin={minWidth}
        aria-valuemax={maxWidth}
        tabIndex={0}
        onPointerDown={startDrag}
        // Prevents text selection, which the next drag would move.
        onMouseDown={(event) => event.preventDefault()}
        onKeyDown={resizeByKey}
      />
    </StyledBox>
  );
}

/** The actual width, which is smaller than `width` in a narrow window. */
const widthAround = (handle: HTMLElement) => handle.parentElement?.offsetWidth ?? 0;

const StyledBox = styled.div`
  position: relative;
  flex: none;
  max-width: 100%;
  height: 100%;
`;
