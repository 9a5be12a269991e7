import { DEFAULT_THEME } from 'app/theme/defaultTheme';
import { fadeIn } from 'app/theme/fadeIn';
import styled from 'app/theme/styled';
import { SnackbarProvider as PushyToastHost, type SnackbarProviderProps } from 'notistack';
import { createContext, type ReactNode, useCallback, useContext, useState } from 'react';
import { createPortal } from 'react-dom';
import { defaultContent } from './defaultContent';
import { TOAST_PLACE } from './keepToastsAbove';

const AUTO_HIDE = 5000;

const CONTENT = defaultContent();

/** A toast with this key shows a backdrop. */
const BACKDROP_KEY = 'showBackdrop';

/**
 * The library closes the oldest toast to make room, even one with a running upload. This version makes the new toast
 * wait.
 */
class ToastHost extends PushyToastHost {
  constructor(props: SnackbarProviderProps) {
    super(props);
    Object.assign(this, { handleDismissOldest: <State,>(state: State) => state });
  }
}

/** The element in which the outermost queue and all queues inside it render, so that their toasts don't overlap. */
const PlaceContext = createContext<HTMLElement | null | undefined>(undefined);

/** A queue of toasts. Components below use it with `useSnackbar`. */
export function SnackbarProvider({ children }: { children: ReactNode }) {
  const [hasBackdrop, setBackdrop] = useState(false);
  const [ownPlace, setOwnPlace] = useState<HTMLElement | null>(null);
  // React clears the ref while a page below suspends. Updating the state for that would suspend it again.
  const takePlace = useCallback((element: HTMLElement | null) => {
    if (!element) return;
    setOwnPlace(element);
    return followDialogs(element);
  }, []);
  const outerPlace = useContext(PlaceContext);
  const isOutermost = outerPlace === undefined;
  const container = isOutermost ? ownPlace : outerPlace;
  return (
    <PlaceContext value={container}>
      {isOutermost && createPortal(<StyledPlace ref={takePlace} className={TOAST_PLACE} />, document.body)}
      <ToastHost
        domRoot={container ?? undefined}
        maxSnack={10}
        anchorOrigin={{ vertical: 'top', horizontal: 'center' }}
        autoHideDuration={AUTO_HIDE}
        classes={{
          containerRoot: 'toast-stack-root',
          containerAnchorOriginBottomCenter: 'toast-stack-below',
        }}
        content={CONTENT}
        onEnter={(_node, _isAppearing, key) => key === BACKDROP_KEY && setBackdrop(true)}
        onExited={() => setBackdrop(false)}
      >
        {children}
        {hasBackdrop && <StyledBackdrop />}
      </ToastHost>
    </PlaceContext>
  );
}

/**
 * Marks the toast container while a dialog is open. A `:has()` selector would make the browser recalculate the styles
 * of the whole page with each new row.
 */
function followDialogs(container: HTMLElement) {
  const layers = [document.body, document.getElementById('modals')].filter((layer) => layer !== null);
  const note = () => {
    const isOpen = layers.some((layer) => layer.querySelector(":scope > [role='dialog']"));
    container.toggleAttribute('data-over-dialog', isOpen);
    // Material UI hides everything outside a dialog from screen readers, but toasts are above it.
    container.removeAttribute('aria-hidden');
  };
  const observer = new MutationObserver(note);
  for (const layer of layers) observer.observe(layer, { childList: true });
  observer.observe(container, { attributeFilter: ['aria-hidden'] });
  note();
  return () => observer.disconnect();
}

/** Only the toasts themselves receive clicks. */
const StyledPlace = styled.div`
  position: fixed;
  inset: 0;
  z-index: 1400;
  display: flex;
  flex-direction: column;
  padding-bottom: 0.875rem;
  pointer-events: none;

  /* Leaves room for the buttons at the edges of the page, except while a dialog covers them. */
  &:not([data-over-dialog]) {
    bottom: var(--room-below-toasts, 0);
    /* In narrow windows, the toasts would cover the buttons of the header. */
    @media ${DEFAULT_THEME.mediaBreakpoints.tablet} {
      top: ${DEFAULT_THEME.dimensions.headerHeight};
    }
  }

  && > .toast-stack-root {
    position: static;
    width: 100%;
    max-width: none;
    transform: none;
  }
  && > .toast-stack-root > * {
    pointer-events: none !important;
  }

  /* Uploads overlap each other, so that they cover less of the page. */
  > .toast-stack-root > :has([data-uploading]) + :has([data-uploading]) {
    margin-top: -3rem;
  }

  /* Fills the space between the toasts at the top and those at the bottom. */
  &::after {
    content: '';
    order: 1;
    flex: 1;
    /* Otherwise, the browser would count it as a layout shift. */
    visibility: hidden;
  }
  > .toast-stack-below {
    order: 2;
  }

  /* Toasts for background work are hidden by a dialog, and by the menu of a phone. */
  &[data-over-dialog] > .toast-stack-root > :has([data-behind-dialogs]),
  &[data-over-menu] > .toast-stack-root > :has([data-behind-dialogs]) {
    display: none;
  }
`;

export const StyledBackdrop = styled.div`
  position: fixed;
  inset: 0;
  z-index: 1399;
  background: rgba(0, 0, 0, 0.5);
  animation: ${fadeIn} 0.2s;
`;
