import { MissingCode } from 'app/_helpers/preloadable';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { Component, type ReactNode } from 'react';
import { FailedLoad } from './FailedLoad';
import { GlobalError, StyledError } from './GlobalError';

interface ErrorBoundaryProps {
  /** Fills the page with the ways on instead of standing in line. */
  showReloadButton?: boolean;
  /** Leaves nothing in the place of what has failed. */
  isSilent?: boolean;
  /** Hears of a failure, and of its end. */
  onError?: (hasFailed: boolean, error?: Error) => void;
  /** Another value gives what has failed another try. */
  resetKey?: string;
  children: ReactNode;
}

/** Keeps a failure below it from taking the rest of the page along. What only lacks its code is drawn once that is here. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { error?: Error }> {
  override state: { error?: Error } = {};

  static getDerivedStateFromError(thrown: unknown) {
    return { error: thrown instanceof Error ? thrown : new Error(String(thrown)) };
  }

  override componentDidCatch(error: Error) {
    this.props.onError?.(true, error);
    if (!(error instanceof MissingCode)) return;
    void error.arrival.then((deadEnd) => {
      if (!deadEnd) this.drawAgain();
      // Only its words change: by now something may be being written elsewhere on the page.
      else this.setState((shown) => (shown.error === error ? { error: deadEnd } : null));
    });
  }

  override componentDidUpdate({ resetKey }: ErrorBoundaryProps) {
    if (this.state.error && resetKey !== this.props.resetKey) this.drawAgain();
  }

  private drawAgain() {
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
