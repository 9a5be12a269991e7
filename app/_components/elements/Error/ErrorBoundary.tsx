import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { Component, type ReactNode } from 'react';
import { GlobalError, StyledError } from './GlobalError';

interface ErrorBoundaryProps {
  /** Fills the page with the ways on instead of standing in line. */
  showReloadButton?: boolean;
  /** Leaves nothing in the place of what has failed. */
  isSilent?: boolean;
  onError?: () => void;
  /** Another value gives what has failed another try. */
  resetKey?: string;
  children: ReactNode;
}

/** Keeps a failure below it from taking the rest of the page along. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { error?: Error }> {
  override state: { error?: Error } = {};

  static getDerivedStateFromError(thrown: unknown) {
    return { error: thrown instanceof Error ? thrown : new Error(String(thrown)) };
  }

  override componentDidCatch() {
    this.props.onError?.();
  }

  override componentDidUpdate({ resetKey }: ErrorBoundaryProps) {
    if (this.state.error && resetKey !== this.props.resetKey) this.setState({ error: undefined });
  }

  override render() {
    const { error } = this.state;
    if (!error) return this.props.children;
    if (this.props.isSilent) return null;
    const stack = error.stack || error.message;
    if (this.props.showReloadButton) return <GlobalError showReloadButton showIcon stack={stack} />;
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
