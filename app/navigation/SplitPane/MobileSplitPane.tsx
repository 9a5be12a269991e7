import { MARGIN_BELOW } from 'app/_helpers/scrollPane';
import styled from 'app/theme/styled';
import { type KeyboardEvent, useEffect, useRef, useState } from 'react';
import { useLocation, useNavigationType } from 'react-router';
import type { SplitPaneProps } from './SplitPane';
import { useSplitPaneContext } from './SplitPaneContext';
import { useFocusOnShown } from './useFocusOnShown';

const DEFAULT_TRANSITION_TIME = 350;

/** The list and the details as two slides. The header's back button and the arrow keys switch between them. */
export function MobileSplitPane({ listComponent, detailsComponent }: SplitPaneProps) {
  const { showDetails, setShowDetails, animate } = useSplitPaneContext();
  // The details aren't rendered until they are first opened.
  const [hasShown, setHasShown] = useState(showDetails);
  if (showDetails && !hasShown) setHasShown(true);
  // After Back, the details already render the content of the list's URL while they slide out, so they are hidden.
  const { key } = useLocation();
  const [shownKey, setShownKey] = useState(key);
  if (showDetails && shownKey !== key) setShownKey(key);
  const isReplaced = !showDetails && shownKey !== key;
  useNoteWayBack();
  const { slides, noteFocus } = useFocusOnShown(showDetails);
  const slideByKey = (event: KeyboardEvent) => {
    const { key } = event;
    if ((key === 'ArrowLeft' || key === 'ArrowRight') && isForPane(event))
      setShowDetails(key === 'ArrowRight');
  };
  return (
    <StyledWindow onKeyDown={slideByKey}>
      <StyledSlides
        ref={slides}
        style={{
          transform: `translateX(${showDetails ? '-100vw' : 0})`,
          transitionDuration: `${animate ? DEFAULT_TRANSITION_TIME : 0}ms`,
        }}
      >
        <StyledSlide tabIndex={-1} inert={showDetails} onFocus={noteFocus}>
          {listComponent}
        </StyledSlide>
        <StyledDetails tabIndex={-1} inert={!showDetails} style={{ opacity: isReplaced ? 0 : undefined }}>
          {hasShown && detailsComponent}
        </StyledDetails>
      </StyledSlides>
    </StyledWindow>
  );
}

/** Tabs, text fields, the browser and open dialogs use the arrow keys themselves. */
function isForPane({ target, currentTarget, ...event }: KeyboardEvent) {
  const isTaken = event.defaultPrevented || event.altKey || event.ctrlKey || event.metaKey || event.shiftKey;
  return (
    !isTaken &&
    target instanceof Element &&
    currentTarget.contains(target) &&
    !target.closest('input, textarea, select, [contenteditable]')
  );
}

/** If the item was opened from this list, returning to it goes back in the history instead of adding another entry. */
function useNoteWayBack() {
  const { showDetails, openedFromList } = useSplitPaneContext();
  const { key } = useLocation();
  const isStepOn = useNavigationType() === 'PUSH';
  const before = useRef({ key, showDetails });
  useEffect(() => {
    const wasList = !before.current.showDetails && before.current.key !== key;
    if (isStepOn && showDetails && wasList) openedFromList.current = key;
    before.current = { key, showDetails };
  }, [key, showDetails, isStepOn, openedFromList]);
}

/** With `overflow: hidden`, focusing a button would scroll the window and show both slides. */
const StyledWindow = styled.div`
  width: 100%;
  height: 100%;
  overflow: hidden;
  overflow: clip;
`;

const StyledSlides = styled.div`
  display: flex;
  width: 200vw;
  height: 100%;
  transition: transform ease;
  @media (prefers-reduced-motion: reduce) {
    transition: none;
  }
`;

const StyledSlide = styled.div`
  position: relative;
  width: 100vw;
  height: 100%;
  outline: none;
`;

const StyledDetails = styled(StyledSlide)`
  overflow: hidden auto;
  scroll-padding-bottom: ${MARGIN_BELOW}px;
`;
