/*
 * Renders a translated phrase as an `h2` in the T5 style, and capitalises it by CSS alone, so the
 * phrase itself stays unchanged.
 */
import type { PhraseId } from '__generated__/phrases';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T5 } from 'app/theme/typography';

/** The heading of a section. */
export const StyledLabel = ({ id }: { id: PhraseId }) => (
  <StyledHeading as="h2">
    <Translate id={id} />
  </StyledHeading>
);

/**
 * Inside StyledHeadline, the more specific `h2` rule there removes this bottom margin.
 */
const StyledHeading = styled(T5)`
  margin: 0 0 0.5rem;
  /* Some phrases start in lower case, since they are also used within sentences. */
  &::first-letter {
    text-transform: uppercase;
  }
`;
