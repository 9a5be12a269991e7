/*
 * Shows the error's message with a button below it that calls onRetry. It doesn't load anything
 * itself, so the owner of the list has to repeat the request.
 */
import { Error as ErrorBox } from 'app/_components/elements';
import { Button } from 'app/_components/FormElements/NewButton';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';

/** In place of a list that could not be loaded. */
export function FailedList({ error, onRetry }: { error: { message: string }; onRetry: () => void }) {
  return (
    <StyledFailure>
      <ErrorBox error={error} />
      <Button tertiary withBorder width="auto" text={<Translate id="try_again" />} onClick={onRetry} />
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
