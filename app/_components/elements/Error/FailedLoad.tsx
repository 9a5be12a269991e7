import { Error as ErrorBox } from 'app/_components/elements';
import { Button } from 'app/_components/FormElements/NewButton';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';

interface FailedLoadProps {
  error: { message: string };
  /** What it rejects with comes back as `error`. */
  onRetry: () => Promise<unknown>;
}

/** In place of what could not be loaded. */
export function FailedLoad({ error, onRetry }: FailedLoadProps) {
  return (
    <StyledFailure>
      <ErrorBox error={error} style={{ maxHeight: 'none' }} />
      <Button
        tertiary
        withBorder
        width="auto"
        text={<Translate id="try_again" />}
        onClick={() => void onRetry().catch(() => undefined)}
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
