/*
 * Shows an error in a centered column, with an optional icon and optional buttons to reload,
 * switch to the classic interface or log in again. It picks one text from the message, the
 * translation and a fixed default, and hides the native splash screen once mounted.
 */
import { faGhost } from '@fortawesome/free-solid-svg-icons/faGhost';
import { Glyph } from 'app/_components/Icon/Glyph';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { useEffect } from 'react';
import { Error } from './Error';
import { LogoutButton } from './LogoutButton';
import { ReloadButton } from './ReloadButton';
import { SwitchToClassicButton } from './SwitchToClassicButton';

const DEFAULT_ERROR_MESSAGE = 'Aw snap! Something went wrong. Contact Support if error persists.';

interface GlobalErrorProps {
  message?: string;
  showIcon?: boolean;
  stack?: string;
  showReloadButton?: boolean;
}

/** An error that replaces the whole app, with possible ways to continue. */
export function GlobalError({ message, showIcon, stack, showReloadButton }: GlobalErrorProps) {
  const translated = useTranslate({ id: 'error_boundary_message' });
  // Uses `||`, so an empty message or translation also falls through to the next choice.
  const text = message || translated || DEFAULT_ERROR_MESSAGE;

  // The phone's splash screen would cover the message.
  useEffect(() => window.hybridShell?.splashScreen?.hide(), []);

  // Only on localhost does the stack replace the text, and only if there is one.
  return (
    <StyledGlobalError>
      {showIcon && (
        <StyledGhost>
          <Glyph icon={faGhost} />
        </StyledGhost>
      )}
      <StyledError error={{ message: window.location.hostname === 'localhost' ? stack || text : text }} />
      {showReloadButton && (
        <>
          <ReloadButton />
          <SwitchToClassicButton />
          <LogoutButton />
        </>
      )}
    </StyledGlobalError>
  );
}

const StyledGlobalError = styled.div`
  display: flex;
  flex-direction: column;
  align-items: center;
  box-sizing: border-box;
  width: 26rem;
  max-width: calc(100vw - 1rem);
  margin: 0 auto;
  padding-top: 1rem;
`;

const StyledGhost = styled.div`
  margin-bottom: 1rem;
  font-size: 2.5rem;
`;

/**
 * The box keeps the maximum width of Error, its parent's width less 1rem: in a column of 26rem it
 * is 25rem wide.
 */
export const StyledError = styled(Error)`
  width: 26rem;
`;
