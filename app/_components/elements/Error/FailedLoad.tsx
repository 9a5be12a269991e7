/*
 * Shows a load error with a button to try again. The button shows its loading state until the
 * promise from `onRetry` settles; whether the content then appears is up to the parent.
 */
import type { PhraseId } from '__generated__/phrases';
import { Button } from 'app/_components/FormElements/NewButton';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { useState } from 'react';
import { Error as ErrorBox } from './Error';

interface FailedLoadProps {
  error: { message: string };
  /** A new error is passed in as `error`. */
  onRetry: () => Promise<unknown>;
  /** The label of the button. */
  action?: PhraseId;
}

/** Shown instead of content that failed to load. */
export function FailedLoad({ error, onRetry, action = 'try_again' }: FailedLoadProps) {
  const [isTrying, setTrying] = useState(false);
  const retry = async () => {
    setTrying(true);
    // A rejection is swallowed, so the button becomes usable again after a failed attempt too.
    await onRetry().catch(() => undefined);
    setTrying(false);
  };
  // The error box normally limits its height to that of its parent less 5rem; `none` lifts that
  // limit here.
  return (
    <StyledFailure className="failed-load">
      <ErrorBox error={error} style={{ maxHeight: 'none' }} />
      <Button
        quaternary
        withBorder
        width="auto"
        text={<Translate id={action} />}
        loading={isTrying}
        onClick={() => void retry()}
      />
    </StyledFailure>
  );
}

const StyledFailure = styled.div`
  display: flex;
  flex-direction: column;
  align-items: center;
  gap: 0.75rem;
  padding: 1rem 0;
`;
