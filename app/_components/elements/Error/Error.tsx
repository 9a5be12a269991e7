/*
 * Shows a message with an icon in a box that is announced as an alert. The text comes from `error`
 * or else from the children, and a timer can hide the box after a while. Other attributes go to
 * the outer element, which is how `styled(Error)` and inline styles reach it.
 */
import { faCircleExclamation } from '@fortawesome/free-solid-svg-icons/faCircleExclamation';
import { Icon } from 'app/_components/Icon/Icon';
import { DEFAULT_THEME } from 'app/theme/defaultTheme';
import { fadeIn } from 'app/theme/fadeIn';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { type HTMLAttributes, type ReactNode, useEffect, useState } from 'react';

export enum ErrorType {
  warning = 'warning',
  error = 'error',
}

interface ErrorProps extends HTMLAttributes<HTMLDivElement> {
  error?: { message: ReactNode; type?: ErrorType };
  /** After how many milliseconds the message fades out. It keeps its space. */
  fadeOutTimeout?: number;
}

/** Shows an error in place. */
export function Error({ error, fadeOutTimeout, children, ...rest }: ErrorProps) {
  const [isShown, setShown] = useState(true);
  // Without a timeout, or with 0, the message stays. The cleanup stops the timer when the
  // component unmounts or the timeout changes.
  useEffect(() => {
    if (!fadeOutTimeout) return;
    const timer = window.setTimeout(() => setShown(false), fadeOutTimeout);
    return () => window.clearTimeout(timer);
  }, [fadeOutTimeout]);
  return (
    <StyledError role="alert" data-hidden={!isShown} {...rest}>
      <StyledIcon icon={faCircleExclamation} />
      <StyledText>{error ? error.message : children}</StyledText>
    </StyledError>
  );
}

/**
 * The theme may lack its colors when an error shows early, hence the default ones. Visibility has
 * a transition too, so that the box doesn't vanish before its opacity has faded.
 */
const StyledError = styled.div`
  display: flex;
  align-items: center;
  box-sizing: border-box;
  max-width: calc(100% - 1rem);
  max-height: calc(100% - 5rem);
  margin: auto;
  padding: 0 0.5rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => (theme.color ?? DEFAULT_THEME.color).neutral[600]};
  color: ${({ theme }) => (theme.color ?? DEFAULT_THEME.color).white};
  word-break: keep-all;
  animation: ${fadeIn} 0.2s;
  transition:
    opacity 0.2s,
    visibility 0.2s;
  &[data-hidden='true'] {
    visibility: hidden;
    opacity: 0;
  }
`;

const StyledIcon = styled(Icon)`
  align-self: flex-start;
`;

const StyledText = styled(T6)`
  padding: 0.5rem 0;
  overflow-x: auto;
`;
