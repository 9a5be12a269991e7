/*
 * Renders one translated line of text, centered in the full height of its container and without
 * any state or props.
 */
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';

/** Stands where a page will be. */
export function ComingPage() {
  return (
    <StyledComingPage>
      <T6>
        <Translate id="page_is_coming" />
      </T6>
    </StyledComingPage>
  );
}

const StyledComingPage = styled.div`
  display: flex;
  align-items: center;
  justify-content: center;
  height: 100%;
  padding: 1rem;
  color: ${({ theme }) => theme.color.neutral[500]};
`;
