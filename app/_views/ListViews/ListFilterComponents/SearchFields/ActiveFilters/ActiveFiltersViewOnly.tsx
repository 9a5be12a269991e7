/*
 * Shows the keyword first, then the form, then the other filters, all without a remove button.
 * Whatever isn't `keyword` or `selectedForm` is collected as a further filter, and `hasChip`
 * decides which of those appear.
 */
import { hasChip } from 'app/_views/ListViews/Context/SearchViewContext/filterFields';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { FieldChip } from './FilterChips/FieldChip';
import { KeywordBase } from './FilterChips/KeywordBase';
import { StyledChips } from './StyledChips';

interface ActiveFiltersViewOnlyProps {
  selectedForm?: string | null;
  keyword?: string | null;
  /** The values of further filters by name. */
  [filter: string]: unknown;
}

/** The filters of a saved search as read-only chips. */
export function ActiveFiltersViewOnly({ selectedForm, keyword, ...filters }: ActiveFiltersViewOnlyProps) {
  // A further filter's name serves as both key and label, because no field labels are available
  // here, unlike in `SearchActiveFilters`.
  return (
    <StyledChips>
      {keyword && <KeywordBase keyword={keyword} />}
      {selectedForm && (
        <FieldChip label={<Translate id="type" />} value={selectedForm} secondary hideRemove />
      )}
      {Object.entries(filters)
        .filter(hasChip)
        .map(([name, value]) => (
          <FieldChip key={name} label={name} value={value} hideRemove />
        ))}
    </StyledChips>
  );
}
