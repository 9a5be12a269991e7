/*
 * Shows a saved search as a row that can be removed.
 */
import type { SubscriptionsDetailsFieldsFragment } from '__generated__/operations';
import { RemovableRow } from 'app/_components/Profile/SubscriptionsSettings/RemovableRow';
import { SavedSearchItem } from 'app/_views/ListViews/ListItems/Search/SavedSearchItem';

interface SavedSearchSectionProps {
  userId: number;
  search: SubscriptionsDetailsFieldsFragment['savedSearches'][number];
}

export function SavedSearchSection({ userId, search }: SavedSearchSectionProps) {
  // The name can be missing, but RemovableRow requires a string.
  const name = search.name ?? '';
  // The id is converted because RemovableRow takes a number for each type of subscription.
  return (
    <RemovableRow userId={userId} type="savedSearches" subscriptionId={Number(search.id)} name={name}>
      <SavedSearchItem name={name} typeSpecificProps={search.typeSpecificProps} />
    </RemovableRow>
  );
}
