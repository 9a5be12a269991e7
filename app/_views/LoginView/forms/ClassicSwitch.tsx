/*
 * Waits for the pointer, then renders a button that turns the redesign off by cookie and reloads
 * the page. Leaving the corner doesn't stop the wait.
 */
import { faClockRotateLeft } from '@fortawesome/free-solid-svg-icons/faClockRotateLeft';
import { Button } from 'app/_components/FormElements/NewButton';
import { reload, setCookie } from 'app/_helpers/auth';
import styled from 'app/theme/styled';
import { useEffect, useState } from 'react';

const REVEAL_DELAY = 5000;

/**
 * A hidden button that returns to the classic design. It appears some seconds after the pointer has entered the
 * corner.
 */
export function ClassicSwitch() {
  const [isTouched, setTouched] = useState(false);
  const [showSwitchButton, setShowSwitchButton] = useState(false);
  useEffect(() => {
    // Nothing sets isTouched back to false, so the timer starts once, at the first entry.
    if (!isTouched) return;
    const timer = window.setTimeout(() => setShowSwitchButton(true), REVEAL_DELAY);
    // Cancels the timer if the card is removed before the 5000 ms are over.
    return () => window.clearTimeout(timer);
  }, [isTouched]);
  const handleOnSwitch = () => {
    // Written before the reload, so that the newly loaded page finds it.
    setCookie('redesign_active', 'false');
    reload();
  };
  return (
    <StyledCorner onPointerEnter={() => setTouched(true)}>
      {showSwitchButton && (
        <Button text="Switch to classic design" rightIcon={faClockRotateLeft} onClick={handleOnSwitch} />
      )}
    </StyledCorner>
  );
}

/**
 * Sits directly above the card. The minimum size gives the pointer something to enter while there
 * is no button, and a rendered button stays transparent until hovered or focused.
 */
const StyledCorner = styled.div`
  position: absolute;
  right: 0;
  bottom: 100%;
  min-width: 1rem;
  min-height: 1rem;
  cursor: pointer;
  button {
    opacity: 0;
    transition: opacity 0.2s;
    &:hover,
    &:focus-visible {
      opacity: 1;
    }
  }
`;
