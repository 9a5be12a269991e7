/*
 * Shows the heading and introduction of the subscription settings; the heading is an h2, one level
 * above the h3 labels of the lists.
 */
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T4, T6 } from 'app/theme/typography';

export function Header() {
  return (
    <>
      <StyledHeading as="h2">
        <Translate id="sub_settings_header" />
      </StyledHeading>
      <StyledText as="p">
        <Translate id="subscription_settings_blurb" />
      </StyledText>
    </>
  );
}

const StyledHeading = styled(T4)`
  margin: 0;
`;

const StyledText = styled(T6)`
  margin: 0.5rem 0 1rem;
`;
