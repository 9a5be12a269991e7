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
  /** The edge that is dragged. */
  edge: 'left' | 'right';
  /** The grip at that edge; one that stays the same from one render to the next. */
  Handle?: ComponentType<HTMLAttributes<HTMLDivElement>>;
  label: string;
  /** Called once, when the drag ends. */
  onResize: (width: number) => void;
  className?: string;
  children: ReactNode;
}

/** A box whose width the member drags, or changes with the arrow keys on its edge. */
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
        // The browser would select text meanwhile, and the next drag would move that text.
        onMouseDown={(event) => event.preventDefault()}
        onKeyDown={resizeByKey}
      />
    </StyledBox>
  );
}

/** The box may be narrower than it should be, where a window has no room for it. */
const widthAround = (handle: HTMLElement) => handle.parentElement?.offsetWidth ?? 0;

const StyledBox = styled.div`
  position: relative;
  flex: none;
  max-width: 100%;
  height: 100%;
`;
