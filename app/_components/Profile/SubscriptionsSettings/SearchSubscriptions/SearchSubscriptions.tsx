/*
 * Renders a member's saved searches as one section: a translated heading, then one child section
 * per search, in the order received. It keeps no state and hands the user ID on to each child. An
 * empty list would leave the heading standing alone, so the caller checks the length first.
 */
import type { SubscriptionsDetailsFieldsFragment } from '__generated__/operations';
import {
  StyledContainer,
  StyledHeaderLabel,
} from 'app/_components/Profile/SubscriptionsSettings/styledComponents';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { SavedSearchSection } from './SavedSearchSection';

interface SearchSubscriptionsProps {
  userId: number;
  searchSubsciptions: SubscriptionsDetailsFieldsFragment['savedSearches'];
}

export function SearchSubscriptions({ userId, searchSubsciptions }: SearchSubscriptionsProps) {
  return (
    <StyledContainer>
      <StyledHeaderLabel as="h3">
        <Translate id="sub_settings_saved_header" />
      </StyledHeaderLabel>
      {searchSubsciptions.map((search) => (
        <SavedSearchSection key={search.id} userId={userId} search={search} />
      ))}
    </StyledContainer>
  );
}
