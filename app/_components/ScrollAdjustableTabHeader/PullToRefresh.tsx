import { faArrowDown } from '@fortawesome/free-solid-svg-icons/faArrowDown';
import { Loader } from 'app/_components/elements';
import { Icon } from 'app/_components/Icon';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { type ReactNode, type TouchEvent, useRef, useState } from 'react';

/** How far the content must be pulled down to reload it, in pixels. */
const RELOAD_DISTANCE = 56;

interface PullToRefreshProps {
  /** Null disables pulling. */
  reload: (() => Promise<unknown>) | null;
  children: ReactNode;
}

/** Reloads the content when it is pulled down from the top. */
export function PullToRefresh({ reload, children }: PullToRefreshProps) {
  const [pulled, setPulled] = useState(0);
  const [isReloading, setReloading] = useState(false);
  // A ref beside the state, since the touch may end before the last move has rendered.
  const gesture = useRef<{ startY: number; pulled: number } | null>(null);

  const show = (distance: number) => {
    if (gesture.current) gesture.current.pulled = distance;
    setPulled(distance);
  };
  const start = (event: TouchEvent<HTMLElement>) => {
    const canPull = reload && !isReloading && event.touches.length === 1 && isAtTop(event);
    gesture.current = canPull ? { startY: touchY(event), pulled: 0 } : null;
  };
  const pull = (event: TouchEvent<HTMLElement>) => {
    if (!gesture.current) return;
    const distance = touchY(event) - gesture.current.startY;
    show(Math.min(Math.max(distance, 0) / 2, 1.5 * RELOAD_DISTANCE));
    if (distance < 0) gesture.current = null;
  };
  const letGo = () => {
    const willReload = (gesture.current?.pulled ?? 0) >= RELOAD_DISTANCE;
    show(0);
    gesture.current = null;
    if (!willReload || !reload) return;
    setReloading(true);
    // The list shows the error.
    const stop = () => setReloading(false);
    reload().then(stop, stop);
  };

  return (
    <StyledArea onTouchStart={start} onTouchMove={pull} onTouchEnd={letGo} onTouchCancel={() => show(0)}>
      {isReloading ? (
        <Loader isRelative size={50} />
      ) : (
        pulled > 0 && (
          <StyledPulled style={{ height: pulled }}>
            <PullingContent />
          </StyledPulled>
        )
      )}
      {children}
    </StyledArea>
  );
}

const touchY = (event: TouchEvent) => event.touches[0]?.clientY ?? 0;

/** Whether nothing under the finger is scrolled down: neither a list inside the content nor the page around it. */
function isAtTop({ target }: TouchEvent<HTMLElement>) {
  let element = target instanceof Element ? target : null;
  while (element) {
    if (element.scrollTop > 0) return false;
    element = element.parentElement;
  }
  return true;
}

function PullingContent() {
  return (
    <StyledPullingContent>
      <Icon icon={faArrowDown} />
      <T6>
        <Translate id="pull_to_refresh" />
      </T6>
      <Icon icon={faArrowDown} />
    </StyledPullingContent>
  );
}

const StyledArea = styled.div`
  flex: 1;
  height: 100%;
  min-height: 0;
`;

const StyledPulled = styled.div`
  display: flex;
  flex-direction: column;
  justify-content: flex-end;
  overflow: hidden;
`;

const StyledPullingContent = styled.div`
  display: flex;
  align-items: center;
  justify-content: center;
  color: ${({ theme }) => theme.color.neutral[600]};
`;
