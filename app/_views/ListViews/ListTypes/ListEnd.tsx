import { Button } from 'app/_components/FormElements/NewButton';
import { PostPlaceholder } from 'app/_views/ListViews/ListItems/Placeholder';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';

interface ListEndProps {
  isLoading: boolean;
  hasFailed: boolean;
  onRetry: () => void;
}

/** Shown below the rows: a placeholder while the next page loads, or a retry button if that has failed. */
export function ListEnd({ isLoading, hasFailed, onRetry }: ListEndProps) {
  if (isLoading) return <PostPlaceholder />;
  if (!hasFailed) return null;
  return (
    <StyledFailure role="alert">
      <T6>
        <Translate id="more_not_loaded" />
      </T6>
      <Button tertiary withBorder width="auto" text={<Translate id="try_again" />} onClick={onRetry} />
    </StyledFailure>
  );
}

const StyledFailure = styled.div`
  display: flex;
  align-items: center;
  justify-content: center;
  gap: 0.75rem;
  padding: 0.75rem 0;
`;
