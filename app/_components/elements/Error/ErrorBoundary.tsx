import { MissingCode } from 'app/_helpers/preloadable';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { Component, type ReactNode } from 'react';
import { FailedLoad } from './FailedLoad';
import { GlobalError, StyledError } from './GlobalError';

interface ErrorBoundaryProps {
  /** Fills the page with a message and buttons instead of an inline error. */
  showReloadButton?: boolean;
  /** Renders nothing after an error. */
  isSilent?: boolean;
  /** Called when an error occurs and when it is resolved. */
  onError?: (hasFailed: boolean, error?: Error) => void;
  /** A new value renders the children again after an error. */
  resetKey?: string;
  children: ReactNode;
}

/**
 * Contains render errors, so that the rest of the page keeps working. If the error is only missing code, the children
 * render once it has loaded.
 */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { error?: Error }> {
  override state: { error?: Error } = {};

  static getDerivedStateFromError(thrown: unknown) {
    return { error: thrown instanceof Error ? thrown : new Error(String(thrown)) };
  }

  override componentDidCatch(error: Error) {
    this.props.onError?.(true, error);
    if (!(error instanceof MissingCode)) return;
    void error.arrival.then((deadEnd) => {
      if (!deadEnd) this.rerender();
      // Only the message is updated: the member may be typing elsewhere on the page.
      else this.setState((shown) => (shown.error === error ? { error: deadEnd } : null));
    });
  }

  override componentDidUpdate({ resetKey }: ErrorBoundaryProps) {
    if (this.state.error && resetKey !== this.props.resetKey) this.rerender();
  }

  private rerender() {
    this.setState({ error: undefined });
    this.props.onError?.(false);
  }

  override render() {
    const { error } = this.state;
    if (!error) return this.props.children;
    if (this.props.isSilent) return null;
    const stack = error.stack || error.message;
    if (this.props.showReloadButton) return <GlobalError showReloadButton showIcon stack={stack} />;
    if (error instanceof MissingCode)
      return (
        <FailedLoad error={error} onRetry={error.retry} action={error.deadEnd ? 'reload' : 'try_again'} />
      );
    const message =
      window.location.hostname === 'localhost' ? stack : <Translate id="error_boundary_message" />;
    return (
      <StyledBoundary>
        <StyledError error={{ message }} />
      </StyledBoundary>
    );
  }
}

const StyledBoundary = styled.div`
  display: flex;
  flex-direction: column;
  align-items: center;
  width: 26rem;
  max-width: calc(100vw - 1rem);
  margin: 1rem auto;
`;
