/*
 * Renders the drawer at the right edge of the page: with a fixed width on mobile and for adding
 * users, otherwise resizable with a stored width. The frame and its contents each read the drawer
 * context, which says whether it is open, what it shows and with which props. The frame stays
 * mounted and is only made inert on closing, while the contents exist only while it is open. Box
 * widths include the strip beside the panel; the stored width doesn't.
 */
import { faXmark } from '@fortawesome/free-solid-svg-icons/faXmark';
import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { Loader } from 'app/_components/elements/NewLoader';
import { Icon } from 'app/_components/Icon/Icon';
import { RightDrawerHandle } from 'app/_components/Resize/resizeHandles';
import { LocalStorageKey, useLocalStorage } from 'app/_helpers/hooks/useLocalStorage';
import { useLeaveOnBack } from 'app/_helpers/router/leaveBlockers';
import { draftsPath } from 'app/_helpers/router/pathTo';
import { useBlurContext } from 'app/navigation/BlurContext';
import { RightDrawerType, useAppDrawers } from 'app/navigation/DrawerContext';
import { ResizableBox } from 'app/navigation/ResizableBox';
import { useSplitPaneContext } from 'app/navigation/SplitPane/SplitPaneContext';
import styled from 'app/theme/styled';
import { useTheme } from 'app/theme/useTheme';
import {
  type ComponentType,
  type HTMLAttributes,
  Suspense,
  type SyntheticEvent,
  useEffect,
  useRef,
  useState,
} from 'react';
import { useLocation } from 'react-router';
import { RightDrawerTypeMap } from './rightDrawerContents';

/** The width of the page that stays visible beside the drawer. */
const DEFAULT_OVERLAP_WIDTH = 50;
/**
 * Both limits apply to the whole box including the strip, so the panel itself can be set to
 * between 250 and 850 pixels.
 */
const MIN_RIGHT_DRAWER_WIDTH = 300;
const MAX_RIGHT_DRAWER_WIDTH = 900;

/** The drawer for writing a post or inviting people. It stays open when the page changes. */
export function RightDrawer() {
  const {
    isRightDrawerOpen: isOpen,
    leaveRightDrawer,
    rightDrawerType,
    rightDrawerRequest,
    isMobile,
  } = useAppDrawers();
  useLeaveOnBack(leaveRightDrawer, isOpen && isMobile);
  const { isRightDrawerBlurred } = useBlurContext();
  const { rightDrawerPost, rightDrawerUser } = useTheme().dimensions;
  const [storedWidth, storeWidth] = useLocalStorage(LocalStorageKey.rightDrawerWidthAddPost, rightDrawerPost);
  const isFixed = isMobile || rightDrawerType === RightDrawerType.addUser;
  // The strip is added on top of the panel's width. If a drag ends at a box width of 500, 450 is
  // stored, and the next render adds the 50 again.
  const width = (isFixed ? rightDrawerUser : storedWidth) + DEFAULT_OVERLAP_WIDTH;
  const panel = useRef<HTMLElement>(null);

  // Moves the focus into the drawer when it opens, and back when it closes.
  useEffect(() => {
    if (!isOpen) return;
    const before = document.activeElement;
    // Effects run after the commit that removes `inert`. Before that, the panel couldn't take the
    // focus.
    panel.current?.focus();
    return () => {
      // Runs on closing and on unmounting. Without an HTML element that had the focus before,
      // nothing is restored.
      if (before instanceof HTMLElement) before.focus();
    };
  }, [isOpen]);

  // A new request value remounts the contents, which drops their state and an earlier failure.
  const contents = (
    <StyledPanel ref={panel} tabIndex={-1} data-inset={!isMobile}>
      {isOpen && <RightDrawerContents key={rightDrawerRequest} />}
    </StyledPanel>
  );
  return (
    <StyledRightDrawer id="right-drawer" inert={!isOpen} style={{ opacity: isRightDrawerBlurred ? 0.2 : 1 }}>
      {isFixed ? (
        <StyledFixedBox style={{ width: isMobile ? '100vw' : width }}>{contents}</StyledFixedBox>
      ) : (
        <ResizableBox
          edge="left"
          Handle={DrawerHandle}
          label="Composer width"
          width={width}
          minWidth={MIN_RIGHT_DRAWER_WIDTH}
          maxWidth={MAX_RIGHT_DRAWER_WIDTH}
          onResize={(next) => storeWidth(next - DEFAULT_OVERLAP_WIDTH)}
        >
          {contents}
        </ResizableBox>
      )}
    </StyledRightDrawer>
  );
}

/**
 * Defined outside the render to keep its identity: a new component type would make React replace
 * the handle's element and break off a drag. The spread passes on the separator role, which the
 * styles below need to give the handle pointer events.
 */
const DrawerHandle = (handle: HTMLAttributes<HTMLDivElement>) => (
  <RightDrawerHandle {...handle} overlapWidth={DEFAULT_OVERLAP_WIDTH} />
);

function RightDrawerContents() {
  const { rightDrawerType, rightDrawerProps, toggleRightDrawer } = useAppDrawers();
  const { setShowDetails } = useSplitPaneContext();
  const { pathname, search } = useLocation();
  const [hasFailed, setFailed] = useState(false);
  // The types are checked where the drawer is opened.
  const Content = rightDrawerType && (RightDrawerTypeMap[rightDrawerType] as ComponentType<object>);
  const close = (event: SyntheticEvent) => {
    toggleRightDrawer({ open: false })(event);
    // The query is compared too, so the same path with other parameters leaves the details as they
    // are.
    if (`${pathname}${search}` === draftsPath) setShowDetails(false, false);
  };
  // The button and the spacer are outside the boundary, so the drawer can still be closed when its
  // content is loading or has failed.
  return (
    <>
      <StyledCloseButton type="button" aria-label="Close" onClick={close}>
        <Icon icon={faXmark} />
      </StyledCloseButton>
      {hasFailed && <StyledTopRow />}
      <ErrorBoundary onError={setFailed}>
        <Suspense fallback={<Loader />}>{Content && <Content {...rightDrawerProps} />}</Suspense>
      </ErrorBoundary>
    </>
  );
}

/**
 * On closing, `visibility` waits 0.2s so that the slide can be seen. Opening has no such delay, so
 * the panel can take the focus at once.
 */
const StyledRightDrawer = styled.aside`
  position: absolute;
  top: 0;
  right: 0;
  z-index: 1200;
  max-width: 100%;
  height: 100%;
  /* Lets clicks through to the part of the page that is visible beside the panel. */
  pointer-events: none;
  transition:
    transform 0.2s ease-in-out,
    opacity 0.2s ease;

  &[inert] {
    visibility: hidden;
    transform: translateX(100%);
    transition:
      transform 0.2s ease-in-out,
      visibility 0s 0.2s;
  }
  @media (prefers-reduced-motion: reduce) {
    &,
    &[inert] {
      transition: none;
    }
  }
  section,
  [role='separator'] {
    pointer-events: auto;
  }
`;

const StyledFixedBox = styled.div`
  height: 100%;
`;

const StyledPanel = styled.section`
  position: relative;
  height: 100%;
  overflow: auto;
  outline: none;
  background: ${({ theme }) => theme.color.neutral[50]};
  box-shadow: ${({ theme }) => theme.shadow.big};

  &[data-inset='true'] {
    margin-left: ${DEFAULT_OVERLAP_WIDTH}px;
  }
`;

/** Leaves room for the close icon, which would be hard to see on the notice. */
const StyledTopRow = styled.div`
  height: 2.5rem;
`;

const StyledCloseButton = styled.button`
  position: absolute;
  top: 0.5rem;
  right: 0.5rem;
  z-index: 11;
  padding: 0;
  border: none;
  background: none;
  color: inherit;
  cursor: pointer;
`;
